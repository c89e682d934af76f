import { LoadingUI } from './app/LoadingUI.ts';
import { SelectedDialog } from './net/screens/SelectedDialog.ts';
import { ServerUI } from './net/screens/ServerUI.ts';
import { ConfirmInfoDialogUI } from './ui/common/dialogs/ConfirmInfoDialogUI.ts';

/** The first page, and what opens over it: their code comes with the program. */
export const firstViews = { LoadingUI, ServerUI, SelectedDialog, ConfirmInfoDialogUI };
