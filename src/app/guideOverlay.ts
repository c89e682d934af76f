import type { Box } from '../kit/index.ts';
import type { Piece } from './text.ts';

/** What the tutorial darkens, shows and says: the screen that owns a control draws its step with it. */
export interface GuideOverlay {
  /** The whole hole is the control's, and nothing else takes a tap. Without it any tap goes on to the next step. */
  readonly clickThrough?: true;
  readonly shadow?: GuideHole;
  /** Taps its finger on the hole's centre, or on that control in it which takes the taps. */
  readonly finger?: 'center';
  readonly content?: GuideSpeech;
}

/** A hole around a control; it follows the control when the stage changes its size. */
export interface GuideHole {
  readonly around: Box;
  /** What takes the taps, where the light falls on more than that. */
  readonly control?: Box;
  /** Room on each side of the control. */
  readonly margin?: number;
  readonly topText?: string;
  readonly bottomText?: string;
  /** Moves the text below sideways from the middle or to another height, and spreads its lines. */
  readonly textParam?: { readonly centerX?: number; readonly y?: number; readonly leading?: number };
}

export interface GuideSpeech {
  /** Who speaks: a hero, the secretary (10002), the matchmaker (10003), or a wife, who always shows herself. */
  readonly hero?: number;
  readonly girl?: number;
  readonly showImg?: true;
  readonly desc: string | readonly Piece[];
  readonly tips?: string;
  /** In the middle of the stage rather than at its foot. */
  readonly center?: true;
}
