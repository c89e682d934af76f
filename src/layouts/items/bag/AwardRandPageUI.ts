import { WindfallPageUI } from '../../shared/WindfallPageUI.ts';

/** Whom chance has chosen, and what each has got. */
export class AwardRandPageUI extends WindfallPageUI {}
