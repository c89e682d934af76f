import { ExileSuccessPageUI } from '../../layouts/heroes/exile/ExileSuccessPageUI.ts';

/** Tells that a hero has left. The game has no exile yet: nothing opens this page. */
export class ExileSuccessUI extends ExileSuccessPageUI {}
