import { ExileRecallSuccessPageUI } from '../../layouts/heroes/exile/ExileRecallSuccessPageUI.ts';

/** A hero has come back. The game has no exile yet: nothing opens it. */
export class ExileRecallSuccessUI extends ExileRecallSuccessPageUI {}
