import type { Box, Label, Panel } from '../../kit/index.ts';

/** What dialogs are made of: the frame with its title and close button, the inlay that texts lie on, buttons and their captions. */
export const blueFrame = {
  qvBgImg: 'def/assets/basic/bg_dialog_blue.png',
  qvBgImgGrid: '65,65,65,65',
  qvTitleBgImg: 'def/assets/basic/bg_dialog_title_red.png',
  qvCloseBgImg: 'def/assets/preload/btn_close.png',
} as const;

export const redFrame = { ...blueFrame, qvBgImg: 'def/assets/basic/bg_dialog_red.png' } as const;
/** For what fills a dialog, or brings a ground of its own. */
export const plainRedFrame = { ...redFrame, qvHasScene: false } as const;

/** How the ground of a full page stretches: in its sky alone, so that sun and moon stay round on every phone. */
export const pageGrid = '15,15,800,15';

/** A frame alone. */
export const bare = { qvShowTitle: false, qvShowClose: false } as const;

export const inlay = { skin: 'def/assets/basic/bg_content_blue.png', sizeGrid: '10,10,20,10' } as const;
/** Lies under an inlay that is not to let the frame's landscape through. */
export const night = { color: '#172236', corners: '14,14,14,14' } as const;
/** A few rows leave the landscape below an inlay to be seen; more of them would lie across its moon. */
export const darken = (ground: Box, { room }: Panel): void => void ground.set(room < 470 ? night : { color: '' });

export const redInlay = { skin: 'def/assets/basic/bg_content_red.png', sizeGrid: '20,20,20,20' } as const;

/** The dark bed of a value. */
export const field = { skin: 'def/assets/home/steward/bg_steward_field.png', sizeGrid: '20,20,20,20' } as const;

/** Gold is the thing that the player has come for, red what attacks, ends or restores; blue is for all else. */
export const button = { width: 219, height: 86, skin: 'def/assets/preload/btn_blue.png' } as const;
export const goldButton = { ...button, skin: 'def/assets/preload/btn_yellow.png' } as const;
export const caption = { centerX: 0, centerY: -3, fontSize: 40, font: 'button_font' } as const;

/** Text on the inlay. */
export const text = { color: '#e3dcca', align: 'center', wordWrap: true } as const;

/** Gives light letters a dark ground of their own, for where they lie on an icon or across a bar. */
export const bed = (label: Label, isNeeded = true): void => void label.el.classList.toggle('bedded', isNeeded);
