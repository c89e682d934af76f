import { type Box, circIn, tween } from '../kit/index.ts';
import { PlayMp3Type, sounds } from './sound.ts';

/** Stamps a mark onto the page: it falls from twice its size, with the sound of a seal. */
export function StateTween(mark: Box): Promise<void> {
  sounds.playMusic(PlayMp3Type.GaiZhang);
  mark.set({ alpha: 0, scale: 2 });
  return tween(mark, { alpha: 1, scale: 1 }, 500, { ease: circIn });
}
