import type { Box, Label, Panel } from '../../kit/index.ts';

/** The common parts of dialogs. This is the frame, with the title and the close button. */
export const blueFrame = {
  qvBgImg: 'def/assets/basic/bg_dialog_blue.png',
  qvBgImgGrid: '65,65,65,65',
  qvTitleBgImg: 'def/assets/basic/bg_dialog_title_red.png',
  qvCloseBgImg: 'def/assets/preload/btn_close.png',
} as const;

export const redFrame = { ...blueFrame, qvBgImg: 'def/assets/basic/bg_dialog_red.png' } as const;
/** The same frame without its landscape, for dialogs whose content covers it. */
export const plainRedFrame = { ...redFrame, qvHasScene: false } as const;

/** On higher screens the background of a full page is stretched only in its sky, so that sun and moon stay round. */
export const pageGrid = '15,15,800,15';

/** A frame without title and close button. */
export const bare = { qvShowTitle: false, qvShowClose: false } as const;

export const inlay = { skin: 'def/assets/basic/bg_content_blue.png', sizeGrid: '10,10,20,10' } as const;
/** A dark ground under an inlay, which hides the landscape of the frame. */
export const night = { color: '#172236', corners: '14,14,14,14' } as const;
/** Hides the frame's landscape if the list is so long that it would cover the moon in it. A short list leaves it visible. */
export const darken = (ground: Box, { room }: Panel): void => void ground.set(room < 470 ? night : { color: '' });

export const redInlay = { skin: 'def/assets/basic/bg_content_red.png', sizeGrid: '20,20,20,20' } as const;

/** The dark field behind a value. */
export const field = { skin: 'def/assets/home/steward/bg_steward_field.png', sizeGrid: '20,20,20,20' } as const;

/** The button's colour tells its kind: gold for the main action of a page, red to attack, to end or to restore, blue for all others. */
export const button = { width: 219, height: 86, skin: 'def/assets/preload/btn_blue.png' } as const;
export const goldButton = { ...button, skin: 'def/assets/preload/btn_yellow.png' } as const;
export const caption = { centerX: 0, centerY: -3, fontSize: 40, font: 'button_font' } as const;

/** Text on the inlay. */
export const text = { color: '#e3dcca', align: 'center', wordWrap: true } as const;

/** Draws a dark ground behind a label's letters, for labels on an icon or a bar. */
export const bed = (label: Label, isNeeded = true): void => void label.el.classList.toggle('bedded', isNeeded);
