import { ExileRecallSuccessPageUI } from '../../layouts/heroes/exile/ExileRecallSuccessPageUI.ts';

/** Tells that a hero has come back. The game has no exile yet: nothing opens this page. */
export class ExileRecallSuccessUI extends ExileRecallSuccessPageUI {}
