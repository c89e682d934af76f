import { ExilePageUI } from '../../layouts/heroes/exile/ExilePageUI.ts';

/** The heroes in exile. The game has no exile yet: nothing opens it. */
export class ExileUI extends ExilePageUI {}
