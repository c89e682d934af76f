import { installViews } from './app/views.ts';
import { HomeUI } from './home/HomeUI.ts';
import { StewardUI } from './home/steward/StewardUI.ts';
import { CreateRoleUI } from './net/CreateRoleUI.ts';
import { ShareDialog } from './net/ShareDialog.ts';
import { WeiXinMiniShareDialog } from './net/WeiXinMiniShareDialog.ts';
import { ChangeNameDialogUI } from './ui/common/dialogs/ChangeNameDialogUI.ts';
import { GoldNoEnoughDialogUI } from './ui/common/dialogs/GoldNoEnoughDialogUI.ts';
import { InfoDialogUI } from './ui/common/dialogs/InfoDialogUI.ts';
import { ItemInfoDialogUI } from './ui/common/dialogs/ItemInfoDialogUI.ts';
import { ItemSliderDialogUI } from './ui/common/dialogs/ItemSliderDialogUI.ts';
import { ItemUseDialog } from './ui/common/dialogs/ItemUseDialog.ts';
import { TestDialogUI } from './ui/common/dialogs/TestDialogUI.ts';
import { TipsDialogUI } from './ui/common/dialogs/TipsDialogUI.ts';
import { GameTipUI } from './ui/common/GameTipUI.ts';
import { MiracleToastUI } from './ui/common/MiracleToastUI.ts';

/** All other pages: their code comes while the player still looks at the first one. */
installViews({
  CreateRoleUI,
  HomeUI,
  StewardUI,
  ShareDialog,
  WeiXinMiniShareDialog,
  GameTipUI,
  MiracleToastUI,
  ChangeNameDialogUI,
  GoldNoEnoughDialogUI,
  InfoDialogUI,
  ItemInfoDialogUI,
  ItemSliderDialogUI,
  ItemUseDialog,
  TestDialogUI,
  TipsDialogUI,
});
