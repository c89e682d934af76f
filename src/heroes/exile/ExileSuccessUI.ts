import { ExileSuccessPageUI } from '../../layouts/heroes/exile/ExileSuccessPageUI.ts';

/** A hero has left. The game has no exile yet: nothing opens it. */
export class ExileSuccessUI extends ExileSuccessPageUI {}
