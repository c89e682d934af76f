import type { Box } from '../kit/index.ts';
import type { Piece } from './text.ts';

/** Describes a step of the tutorial: what it darkens, shows and says. The page that owns the control provides it. */
export interface GuideOverlay {
  /** The player must tap the control in the hole, and can tap nothing else. Without it a tap anywhere leads to the next step. */
  readonly clickThrough?: true;
  readonly shadow?: GuideHole;
  /** Shows the finger on the centre of the hole, or on the `control` within it. */
  readonly finger?: 'center';
  readonly content?: GuideSpeech;
}

/** A hole around a control; it follows the control when the stage changes its size. */
export interface GuideHole {
  readonly around: Box;
  /** The control to tap, if the hole shows more than that. */
  readonly control?: Box;
  /** Room on each side of the control. */
  readonly margin?: number;
  readonly topText?: string;
  readonly bottomText?: string;
  /** Moves the text below sideways from the middle or to another height, and spreads its lines. */
  readonly textParam?: { readonly centerX?: number; readonly y?: number; readonly leading?: number };
}

export interface GuideSpeech {
  /** The speaker: a hero, the secretary (10002) or the matchmaker (10003); `girl` is a wife, whose picture always shows. */
  readonly hero?: number;
  readonly girl?: number;
  readonly showImg?: true;
  readonly desc: string | readonly Piece[];
  readonly tips?: string;
  /** In the middle of the stage rather than at its foot. */
  readonly center?: true;
}
