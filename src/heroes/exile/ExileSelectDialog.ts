import { ExileSelectDialogUI } from '../../layouts/world/exile/ExileSelectDialogUI.ts';

/** Chooses who is to leave. The game has no exile yet: nothing opens it. */
export class ExileSelectDialog extends ExileSelectDialogUI {}
