import { WindfallPageUI } from '../../shared/WindfallPageUI.ts';

/** The heroes or wives to whom an item has given something at random. */
export class AwardRandPageUI extends WindfallPageUI {}
