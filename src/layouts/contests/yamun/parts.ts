import { type Box, designHeight } from '../../../kit/index.ts';

export const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
export const exit = { right: 20, top: 30, skin: 'btn_exit_png', ariaLabel: '退出' } as const;
export const edged = { stroke: 4, strokeColor: '#2b1b17' } as const;
export const plain = '#e3dcca';
export const green = '#24ff00';
export const orange = '#ff9129';

/** The veil behind a result. It is so light that the two debaters can still be seen. */
export const shade = { skin: '', color: 'rgb(0 0 0 / .5)' } as const;

/** The ground of a row in a dialog. */
export const rowGround = { ...fill, skin: 'def/assets/basic/bg_dialog_content_blue.png', sizeGrid: '30,30,30,30' } as const;

/** A button for an answer, as a ribbon across the page. */
export const ribbon = { width: 1002, height: 170, skin: 'btn_yamun_select_png', stateNum: 2, qvClickScale: 0.95 } as const;
export const ribbonText = { ...edged, centerX: 0, centerY: -10, fontSize: 40, color: '#ffffff' } as const;

/** The place of a picture in the middle of a page. `covering` is the scale with which it fills a page that is higher than the design. */
export const backdrop = { centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5 } as const;
export const covering = (page: Box): number => Math.max(1, page.height / designHeight);
