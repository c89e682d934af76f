import { GameMain } from './app/GameMain.ts';
import { installViews } from './app/views.ts';
import { features } from './features.ts';
import { firstViews } from './firstViews.ts';

installViews(firstViews);
new GameMain(features, () => import('./gameViews.ts'));
