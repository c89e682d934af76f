import type { HeroGroupUpdate } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { attributeNames } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { GuestProxy } from '../../heroes/GuestProxy.ts';
import { Image, pause, timer } from '../../kit/index.ts';
import { HeroActivityAuraPageUI } from '../../layouts/activities/heroes/HeroActivityAuraPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { shrinkTo } from '../../ui/common/fitText.ts';
import { ActivityProxy } from '../ActivityProxy.ts';

const [deafMs, sparkleMs] = [1500, 100];
/** No-break spaces, because ordinary ones lose their width at the end of a label. */
const gap = '\u00a0\u00a0';

function attributeText(names: string): string {
  const raised = names.split(',');
  const words = raised.flatMap((name) => attributeNames[name] ?? []).map((word) => qvConcatText(word));
  return qvConcatText('_any_属性增加', words.join('、') + (raised.includes('all') ? qvConcatText('全') : ''));
}

const percent = (share: number | null): string => `${Math.round(100 * (share ?? 0))}%`;

/** How far from the middle each hero of a group stands. The first is the innermost; the others follow on both sides by turns. */
export function standings(count: number): number[] {
  let spacing = 140;
  return Array.from({ length: count }, (_, place) => {
    const turn = count % 2 ? place : place + 1;
    const step = Math.ceil(turn / 2);
    if (step > 1) spacing += 30;
    return (turn % 2 ? -step : step) * spacing;
  });
}

/** Celebrates that a group's halo, a bonus for its heroes, has risen: through a new hero of the group or through an item. */
export class HeroActivityAuraUI extends HeroActivityAuraPageUI implements PageHooks {
  readonly #guests = retrieveProxy(GuestProxy);

  constructor() {
    super();
    this.shape.onTap(() => sendNotification(SceneCommand.CLOSE_HERO_ACTIVITY_AURA));
  }

  onShow(recruited?: BodyOf<'HERO_ACTIVITY_AURA'>): void {
    const update = this.#guests.heroGroupUpdateData;
    if (!update) return sendNotification(SceneCommand.CLOSE_HERO_ACTIVITY_AURA);
    lockUntil(this, pause(this, deafMs));
    this.#dress(update.groupID ?? 0);
    this.#tell(update);
    if (recruited) this.#lineUp(update.groupID ?? 0, recruited.guestID);
    else this.#stand(update.heroID ?? 0, 0);
    for (const particles of [this.lightParticle, this.starParticle]) timer.once(particles, particles.play, sparkleMs);
  }

  onDismiss(): void {
    this.stopAll();
    this.lightParticle.stop();
    this.starParticle.stop();
    for (const figure of this.guestBox.children) figure.dispose();
    this.#guests.heroGroupUpdateData = undefined;
  }

  /** Group 2, the female heroes, has its own colours. The picture with the group's name is different for each group. */
  #dress(group: number): void {
    const [art, colour] = group === 2 ? [2, 'Pink'] : [1, 'Green'];
    this.lightImg.skin = `gd_bg_heroActivities_info_ligth_${art}_png`;
    this.iconImg.skin = `gd_bg_heroActivities_info_icon_${art}_png`;
    this.leftImg.skin = this.rightImg.skin = `gd_icon_heroActivities_huawen${colour.toLowerCase()}_png`;
    this.titleImg.skin = `gd_icon_heroActivities_info_title_${group}_png`;
    this.infoImg.skin = `gd_bg_heroActivities_info_${art}_png`;
    this.lightParticle.key = `${colour}LightParticle_part`;
    this.starParticle.key = `${colour}StarParticle_part`;
  }

  #tell({ haloID, haloLevel, haloEnhanceAttr, haloPrevLevelValue, haloValue }: HeroGroupUpdate): void {
    this.nameLab.text = `${tables.haloConfig[haloID ?? 0]?.name ?? ''}${gap}${gap}`;
    this.oldLevelLab.text = `Lv:${(haloLevel ?? 1) - 1}${gap}`;
    this.levelLab.text = `${gap}Lv:${haloLevel ?? 1}`;
    this.attrLab.text = attributeText(haloEnhanceAttr ?? '') + gap;
    this.oldValueLab.text = percent(haloPrevLevelValue) + gap;
    this.valueLab.text = gap + percent(haloValue);
    shrinkTo(this.valueBox, 1000);
  }

  #lineUp(group: number, newcomer: number): void {
    const heroes = retrieveProxy(ActivityProxy)
      .getHeroActivity(group)
      ?.heroes.map(({ hero }) => hero?.id ?? 0) ?? [newcomer];
    for (const [place, centerX] of standings(heroes.length).entries()) {
      const figure = this.#stand(heroes[place]!, centerX);
      figure.gray = !this.#guests.getGuestByID(heroes[place]!);
      if (heroes[place] === newcomer) void StateTween(figure);
    }
  }

  /** Adds a hero's figure behind those that stand there already. */
  #stand(heroID: number, centerX: number): Image {
    const figure = new Image().set({ centerX, bottom: 0, anchorX: 0.5, anchorY: 0.5 });
    setImgSkin(figure, { height: this.guestBox.height }, `gd_full_${heroID}_png`);
    this.guestBox.addChildAt(figure, 0);
    return figure;
  }
}
