import { GameMain } from './app/GameMain.ts';
import { runPart } from './app/parts.ts';
import { installViews } from './app/views.ts';
import { features } from './features.ts';
import { firstViews } from './firstViews.ts';

function start(): void {
  installViews(firstViews);
  new GameMain(features, {
    opening: () => runPart('openingViews', () => import('./openingViews.ts')),
    all: () => runPart('gameViews', () => import('./gameViews.ts')),
  });
}

// This file may run before the script of the page that defines `setMsgListener`.
if ('setMsgListener' in window) start();
else addEventListener('DOMContentLoaded', start);
