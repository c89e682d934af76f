import { ExilePageUI } from '../../layouts/heroes/exile/ExilePageUI.ts';

/** Shows the heroes in exile. The game has no exile yet: nothing opens this page. */
export class ExileUI extends ExilePageUI {}
