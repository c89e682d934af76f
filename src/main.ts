import { startGame } from './app/GameMain.ts';
import { features } from './features.ts';

void startGame(features);
