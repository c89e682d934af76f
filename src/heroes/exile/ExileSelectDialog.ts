import { ExileSelectDialogUI } from '../../layouts/heroes/exile/ExileSelectDialogUI.ts';

/** Lets the player choose the hero who leaves. The game has no exile yet: nothing opens this dialog. */
export class ExileSelectDialog extends ExileSelectDialogUI {}
