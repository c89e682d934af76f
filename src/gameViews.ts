import { pages } from './app/pages.ts';
import { installViews, type ViewClass } from './app/views.ts';

/**
 * All other pages. Their code is loaded while the player still looks at the first one. A page is found by the name of its class.
 */
const files = import.meta.glob<Record<string, ViewClass>>(
  ['./**/*{UI,Dialog,Page}.ts', '!./**/{ServerUI,SelectedDialog,ConfirmInfoDialogUI}.ts', '!./{layouts,gallery,app}/**'],
  { eager: true },
);
const names = new Set(Object.values(pages).map(({ view }) => view));

installViews(
  Object.fromEntries(Object.values(files).flatMap((file) => Object.entries(file).filter(([name]) => names.has(name)))),
);
