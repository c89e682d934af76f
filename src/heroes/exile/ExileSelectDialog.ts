import { ExileSelectDialogUI } from '../../layouts/heroes/exile/ExileSelectDialogUI.ts';

/** Chooses who is to leave. The game has no exile yet: nothing opens it. */
export class ExileSelectDialog extends ExileSelectDialogUI {}
