import { expect, test, vi } from 'vitest';
import { wives } from '../../content/config/girl.ts';
import { heroes } from '../../content/config/hero.ts';
import { itemConfig } from '../../content/config/item.ts';
import { common } from '../../src/gallery/common.ts';
import { messages } from '../../src/gallery/messages.ts';
import { layouts } from '../../src/gallery/rows.ts';
import { stage, VBox } from '../../src/kit/index.ts';
import { serve } from './serve.ts';

test.each([common, messages, layouts].map((write) => [write.name, write] as const))(
  "the gallery's chapter %s stands on the game's own tables",
  async (_, write) => {
    // Pictures and animations aren't served in this test, which would be logged each time.
    for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
    await serve({ item_json: itemConfig, hero_json: heroes, girl_json: wives });
    write(stage.add(VBox));
    stage.update();
    expect(stage.el.textContent).not.toMatch(/undefined|NaN/);
  },
);
