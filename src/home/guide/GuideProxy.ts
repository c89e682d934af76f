import { Proxy } from '../../mvc/index.ts';

/** Leads a new player by the hand. */
export class GuideProxy extends Proxy {
  /** Several taps in a row may go through; otherwise a page waits for the next step after each. */
  canHandleClickMulti = true;
  shouldGuideMainTask = false;
  /** The hero has come whose arrival lets the wives be shown. */
  isUnlockGuestToGuideGirl = false;
}
