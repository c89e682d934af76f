import { type Image, loadImage, stopTweens, tween } from '../../kit/index.ts';
import { StandRolePageUI } from '../../layouts/ui/common/StandRolePageUI.ts';
import { type HeadFit, men, women } from './standRoleFit.ts';

/** The ids of robes that don't belong to an official rank. */
export const StandRoleBodyID = {
  /** The commoner's robe. */
  Buyi: 10001,
} as const;

/** From this rank on the robes have a higher collar. */
const highCollar = 17;

/** For each hat the highest rank that wears it. `coronet` is the number of the headdress for costumes. */
const hats = [4, 10, 16, 18];
const coronet = hats.length + 1;
/** Men's hats whose wings reach far to both sides. */
const winged = [2, 3];

type ID = number | null | undefined;

const isKnown = (id: ID): boolean => id !== undefined && id !== null;

/**
 * A player at full height: the head chosen at the start, on the robe of the official rank or the costume of a title. It stays
 * hidden until every picture it needs has come.
 */
export class StandRoleUI extends StandRolePageUI {
  /** The heads that women and men choose from. */
  static readonly FEMALE_ID = women;
  static readonly MALE_ID = men;
  /** How long it takes to fade in, in milliseconds. */
  static readonly TW_TIME = 400;

  /** False makes the figure appear at once instead of fading in. */
  isTw = true;
  /** Whether the figure stands in a narrow frame. Hats then have no wings, because the frame would cut them off. */
  isFramed = false;

  #headID: ID;
  #bodyID: ID;
  #titleID: ID;
  /** Pictures that haven't come yet. */
  readonly #awaited = new Map<Image, string>();

  constructor(headID?: ID, bodyID?: ID) {
    super();
    this.content.alpha = 0;
    this.headID = headID;
    if (bodyID) this.bodyID = bodyID;
  }

  static getData(headID: ID): HeadFit | undefined {
    return [...men, ...women].find(({ id }) => id === headID);
  }

  get headID(): ID {
    return this.#headID;
  }
  /** The id of the head; null counts as 0, because servers may leave out a 0. */
  set headID(id: ID) {
    this.#headID = id === null ? 0 : id;
    void this.#show(this.headImg, this.#headID, `head_${this.#headID}_png`);
    this.#wearHat();
  }

  /** The official rank, or one of `StandRoleBodyID`. */
  get bodyID(): ID {
    return this.#bodyID;
  }
  set bodyID(id: ID) {
    this.#bodyID = id;
    this.#wearTitle();
    void this.#show(this.bodyImg, id, `gd_body_${id}_png`);
    this.#wearHat();
  }

  /** Shows a title's costume in place of the robe; without a title the robe shows again. */
  get titleID(): ID {
    return this.#titleID;
  }
  set titleID(id: ID) {
    if (!id) {
      this.clearTitle();
      return;
    }
    this.#titleID = id;
    this.#wearTitle();
    void this.#show(this.titleImg, id, `gd_user_title_${id}_png`);
    this.#wearHat();
  }

  clearTitle(): void {
    this.#titleID = undefined;
    this.#empty(this.titleImg);
    this.#wearTitle();
    this.#wearHat();
    this.checkResLoad();
  }

  /** Empties a figure before it is used for another player. */
  clear(): void {
    this.#hide();
    this.#headID = this.#bodyID = this.#titleID = undefined;
    for (const image of [this.headImg, this.hatImg, this.bodyImg, this.titleImg]) this.#empty(image);
    this.headImg.visible = true;
  }

  #wearTitle(): void {
    this.titleImg.visible = !!this.#titleID;
    this.bodyImg.visible = !this.#titleID;
  }

  /** Chooses the picture of the head with the hat that belongs to the rank. */
  #wearHat(): void {
    const grade = hats.findIndex((last) => (this.#bodyID ?? Infinity) <= last) + 1;
    const hat = grade && this.#titleID ? coronet : grade;
    const bare = this.isFramed && winged.includes(hat) && men.some(({ id }) => id === this.#headID);
    const key = hat && isKnown(this.#headID) ? `hat_${this.#headID}_${hat}${bare ? '_framed' : ''}_png` : '';
    void this.#show(this.hatImg, key ? hat : undefined, key);
  }
  #empty(image: Image): void {
    image.skin = '';
    this.#awaited.delete(image);
  }
  #hide(): void {
    stopTweens(this.content);
    this.content.alpha = 0;
  }

  /**
   * Shows one of the pictures. If it hasn't changed the figure stays as it is, so that it doesn't flicker when the page is renewed; only
   * a fading in that was interrupted goes on.
   */
  async #show(image: Image, id: ID, picture: string): Promise<void> {
    const key = isKnown(id) ? picture : '';
    if (key === image.skin) return this.checkResLoad();
    this.#hide();
    this.#fit();
    image.skin = key;
    this.#awaited.set(image, key);
    // A missing picture counts as loaded.
    const loaded = await loadImage(key);
    if (this.#awaited.get(image) !== key) return;
    if (image === this.hatImg) this.headImg.visible = !loaded;
    this.#awaited.delete(image);
    this.checkResLoad();
  }

  /** Shows the figure once nothing is missing. */
  checkResLoad(): void {
    if (this.#awaited.size || !isKnown(this.#headID) || this.content.alpha === 1) return;
    stopTweens(this.content);
    if (this.isTw) void tween(this.content, { alpha: 1 }, StandRoleUI.TW_TIME);
    else this.content.alpha = 1;
  }

  /** Puts robe and costume where they belong below the head. */
  #fit(): void {
    const fit = StandRoleUI.getData(this.#headID);
    if (!fit) return;
    const rankTop = (this.#bodyID ?? 0) < highCollar ? fit.nowTop : fit.top;
    const robe = { centerX: fit.centerX, top: rankTop, scale: 1, skewY: 0 };
    this.bodyImg.set(this.#bodyID === StandRoleBodyID.Buyi ? fit.buyi : robe);
    this.titleImg.set({ ...fit.title[this.#titleID ?? 0], scale: fit.titleScale });
  }
}
