import { ChangeNameDialogUI } from './ChangeNameDialogUI.ts';
import { GoldNoEnoughDialogUI } from './GoldNoEnoughDialogUI.ts';
import { InfoDialogUI } from './InfoDialogUI.ts';
import { ItemInfoDialogUI } from './ItemInfoDialogUI.ts';
import { ItemSliderDialogUI } from './ItemSliderDialogUI.ts';
import { ItemUseDialog } from './ItemUseDialog.ts';
import { TestDialogUI } from './TestDialogUI.ts';
import { TipsDialogUI } from './TipsDialogUI.ts';

/** What every feature opens. The notice isn't here: it comes with the first page. */
export const dialogs = {
  ChangeNameDialogUI,
  GoldNoEnoughDialogUI,
  InfoDialogUI,
  ItemInfoDialogUI,
  ItemSliderDialogUI,
  ItemUseDialog,
  TestDialogUI,
  TipsDialogUI,
};
