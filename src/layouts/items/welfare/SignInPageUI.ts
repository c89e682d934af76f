import { Box, List } from '../../../kit/index.ts';
import { SignInItemUI } from './SignInItemUI.ts';

/** The sign-in calendar, a tab of the welfare page. */
export class SignInPageUI extends Box {
  /** A little wider than the page, so that the fifth day isn't cut off. */
  readonly list = this.add(new List(SignInItemUI), {
    left: -7.5,
    right: -7.5,
    top: 0,
    bottom: 0,
    direction: 'x',
    isScene: true,
    repeatY: 1,
    spaceX: 20,
  });

  constructor() {
    super();
    this.set({ centerX: 0, top: 80, bottom: 30, width: 1000 });
  }
}
