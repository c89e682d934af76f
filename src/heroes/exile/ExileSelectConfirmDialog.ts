import { ExileSelectConfirmDialogUI } from '../../layouts/heroes/exile/ExileSelectConfirmDialogUI.ts';

/** Asks before a hero leaves. The game has no exile yet: nothing opens this dialog. */
export class ExileSelectConfirmDialog extends ExileSelectConfirmDialogUI {}
