/*
 * Starts the gallery: it loads resources, fonts and tables, installs texts and views, and then
 * builds a row of tabs over a scrolling panel. The steps run in order at the top level, each
 * waiting for what the next one needs. Choosing a tab calls `open`, which builds a chapter or
 * takes it from `built`, puts it into the panel and notes its name in the address.
 */
import { AllianceRankDialog } from '../alliance/joining/AllianceRankDialog.ts';
import { UnionProxy } from '../alliance/UnionProxy.ts';
import { AllianceFightLineupDialog } from '../alliance/war/AllianceFightLineupDialog.ts';
import { loadFamily } from '../app/fonts.ts';
import { AppContainer } from '../app/AppContainer.ts';
import { getRes, initResources, loadRes } from '../app/resources.ts';
import { registerSceneCommand } from '../app/SceneCommand.ts';
import { installTexts } from '../app/text.ts';
import { installViews, type ViewClass } from '../app/views.ts';
import { CrossRankingUI } from '../contests/ranking/CrossRankingUI.ts';
import { firstViews } from '../firstViews.ts';
import * as kit from '../kit/index.ts';
import { Button, Panel, Tab, VBox, stage, startStage } from '../kit/index.ts';
import { registerProxy } from '../mvc/index.ts';
import { GameTipUI } from '../ui/common/GameTipUI.ts';
import { MiracleToastUI } from '../ui/common/MiracleToastUI.ts';
import { common } from './common.ts';
import { controls } from './controls.ts';
import { dialogs } from './dialogs.ts';
import { lists } from './lists.ts';
import { messages } from './messages.ts';
import { motion } from './motion.ts';
import { pictures } from './pictures.ts';
import { places } from './places.ts';
import { layouts } from './rows.ts';
import { texts } from './texts.ts';
import { widgets } from './widgets.ts';

/**
 * The order here is the order of the tabs. Each key is a tab's label and also its name in the
 * address, so renaming one breaks saved links to it.
 */
const chapters = { places, pictures, texts, controls, lists, motion, dialogs, widgets, messages, rows: layouts, common };

await initResources('');
await Promise.all(['Court Serif', 'Court Brush', 'Court Running'].map(loadFamily));
// Awaited in full because the next line reads the text table with `getRes`, which gives no promise
// to wait for.
await Promise.all(['item', 'hero', 'girl', 'level', 'rule_config', 'text_config'].map((table) => loadRes(`${table}_json`)));
installTexts(getRes('text_config_json') as Parameters<typeof installTexts>[0]);
/**
 * Vite resolves this call when it builds, so the pattern has to be a literal. `eager` gives the
 * modules themselves instead of functions that load them.
 */
const commonDialogs = import.meta.glob<Record<string, ViewClass>>('../ui/common/dialogs/*{UI,Dialog}.ts', { eager: true });
const others = { GameTipUI, MiracleToastUI, CrossRankingUI, AllianceRankDialog, AllianceFightLineupDialog };
// Each module is a record of its exports, the same shape as the two records before it.
for (const views of [firstViews, others, ...Object.values(commonDialogs)]) installViews(views);
registerProxy(new UnionProxy());

// For trying things in the browser's console.
Object.assign(window, { kit });
startStage();
stage.color = '#f3e4c3';

/**
 * What is added to the stage later lies on top: first the tabs, then the panel, then the container
 * for pages and dialogs.
 */
const tab = stage.add(Tab, { left: 0, top: 0, space: 1 });
const panel = stage.add(Panel, { left: 40, right: 40, top: 100, bottom: 0 });
// Pages and dialogs open over the gallery as they do in the game.
registerSceneCommand(stage.add(AppContainer));

/** Chapters are built when they are first opened. */
const built = new Map<number, VBox>();
const open = (index: number): void => {
  const [name, write] = Object.entries(chapters)[index]!;
  const chapter = built.get(index) ?? new VBox();
  // Must be asked before `built.set` below, or a new chapter would never be written.
  if (!built.has(index)) write(chapter);
  chapter.space = 50;
  built.set(index, chapter);
  panel.removeChildren();
  panel.add(chapter);
  panel.scroll = 0;
  location.hash = name;
};
/**
 * Eleven chapters give 1080 / 11 - 1, about 97 for each tab, so all of them fit in one line.
 */
const width = 1080 / Object.keys(chapters).length - tab.space;
for (const name of Object.keys(chapters)) {
  const button = tab.add(Button, { width, height: 80, skin: 'btn_yellow_red_png', stateNum: 2, label: name });
  button.text.fontSize = 19;
}
// `slice(1)` drops the '#'. An empty or unknown name gives -1, which becomes 0, the first chapter.
tab.selectedIndex = Math.max(0, Object.keys(chapters).indexOf(location.hash.slice(1)));
tab.selectHandler = open;
// The handler is bound only after the index has been set, so the first chapter is opened by hand.
open(tab.selectedIndex);
