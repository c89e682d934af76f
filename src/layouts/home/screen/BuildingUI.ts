import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Image } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** The button of a building on the map. The building is painted in the map; this adds the light while it is pressed, and its sign. */
export class BuildingUI extends ScaleButton {
  readonly light = this.add(Image, { ...fill, visible: false });
  readonly #picture: string;

  constructor(name: string, picture: string) {
    super();
    this.#picture = picture;
    this.ariaLabel = name;
    this.qvClickScale = -1;
    this.qvDefaultScale = -1;
    this.light.skin = `def/assets/home/light_world_${picture}.png`;
    this.onPress(() => (this.light.visible = true));
    this.onRelease(() => (this.light.visible = false));
  }

  addSign(place: { readonly centerX?: number; readonly bottom?: number } = {}): Image {
    return this.add(Image, {
      centerX: 0,
      bottom: 0,
      ...place,
      name: 'qvTag',
      skin: `zhs/assets/home/tag_world_${this.#picture}.png`,
    });
  }
}
