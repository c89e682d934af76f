import { GuestTrainingItemUI } from './GuestTrainingItemUI.ts';

/** A halo. */
export class GuestAuraItemUI extends GuestTrainingItemUI {}
