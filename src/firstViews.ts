import { LoadingUI } from './app/LoadingUI.ts';
import { SelectedDialog } from './net/screens/SelectedDialog.ts';
import { ServerUI } from './net/screens/ServerUI.ts';
import { ConfirmInfoDialogUI } from './ui/common/dialogs/ConfirmInfoDialogUI.ts';

/** The first page, and the pages that open over it. Their code is part of the program's first file. */
export const firstViews = { LoadingUI, ServerUI, SelectedDialog, ConfirmInfoDialogUI };
