import { Box, Dialog, Image, partner } from '../../kit/index.ts';
import { ConvertLabel } from './ConvertLabel.ts';
import { ScaleButton } from './ScaleButton.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
const titleBoxWidth = 370;
/** Only dialogs that are at least so high show the scene. */
const roomForScene = 900;

/** The frame of a dialog: background, title strip across the top edge, close button. */
export class DialogBox extends Box {
  readonly bgImg = this.add(Image, fill);
  /** A landscape that shows below a short list. Its picture is named like the background's, with "_scene" added. */
  readonly sceneImg = this.bgImg.add(Image, { left: 27, right: 27, bottom: 30 });
  #hasScene = true;
  readonly mTitleBox = this.add(Box, { centerX: 0, top: 8 - 97 / 2, width: titleBoxWidth, height: 97 });
  readonly titleBgImg = this.mTitleBox.add(Image, fill);
  readonly label = this.mTitleBox.add(ConvertLabel, {
    centerX: 0,
    centerY: -4.5,
    fontSize: 40,
    font: 'title_font',
    color: '#ffffff',
  });
  readonly closeBox = this.add(Box, { right: -18, top: -18, width: 104, height: 105 });
  readonly closeBtn = this.closeBox.add(ScaleButton, { centerX: 0, centerY: 0, width: 104, height: 104 });
  readonly closeImg = this.closeBtn.add(Image, fill);

  constructor() {
    super();
    this.set(fill);
    this.onResize(() => this.#fitScene());
    this.sceneImg.el.style.webkitMaskImage = 'linear-gradient(#0000, #000 10%, #000 82%, #0000 95%)';
    this.qvTitle = '标题未设置';
    this.closeBtn.ariaLabel = '关闭';
    this.closeBtn.onTap(() => this.onDialogClose());
  }

  #fitScene(): void {
    this.sceneImg.set({ visible: this.#hasScene && this.height >= roomForScene, height: this.sceneImg.width * 0.7 });
  }
  /** False if the content covers most of the scene. */
  get qvHasScene(): boolean {
    return this.#hasScene;
  }
  set qvHasScene(has: boolean) {
    this.#hasScene = has;
    this.#fitScene();
  }

  get qvTitle(): string {
    return this.label.text;
  }
  /** The strip widens for a long title and stays so. */
  set qvTitle(key: string) {
    this.label.qvKey = key;
    const needed = this.label.width + 154;
    if (needed <= this.mTitleBox.width) return;
    this.mTitleBox.width = needed;
    this.titleBgImg.sizeGrid = '0,72,0,72';
  }
  get qvShowTitle(): boolean {
    return this.mTitleBox.visible;
  }
  set qvShowTitle(show: boolean) {
    this.mTitleBox.visible = show;
  }
  get qvShowClose(): boolean {
    return this.closeBox.visible;
  }
  set qvShowClose(show: boolean) {
    this.closeBox.visible = show;
  }
  get qvTitleBgImg(): string {
    return this.titleBgImg.skin;
  }
  set qvTitleBgImg(skin: string) {
    this.titleBgImg.skin = skin;
  }
  get qvCloseBgImg(): string {
    return this.closeImg.skin;
  }
  set qvCloseBgImg(skin: string) {
    this.closeImg.skin = skin;
  }
  get qvBgImg(): string {
    return this.bgImg.skin;
  }
  set qvBgImg(skin: string) {
    this.bgImg.skin = skin;
    this.sceneImg.skin = partner(skin, 'scene');
  }
  get qvBgImgGrid(): string {
    return this.bgImg.sizeGrid;
  }
  set qvBgImgGrid(grid: string) {
    this.bgImg.sizeGrid = grid;
  }
  get qvFont(): string {
    return this.label.font;
  }
  set qvFont(font: string) {
    this.label.font = font;
  }

  onDialogClose(): void {
    if (this.parent instanceof Dialog) void this.parent.close();
  }
}

/** The content area inside a dialog's frame. */
export class DialogContent extends Box {
  constructor() {
    super();
    this.set({ top: 80, right: 30, bottom: 30, left: 30 });
  }
}
