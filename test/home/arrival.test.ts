import { expect, test } from 'vitest';
import { Guide } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuideCommand } from '../../src/home/GuideCommand.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameProxy } from '../../src/net/GameProxy.ts';
import { played } from '../played.ts';
import { answers } from '../net/court.ts';
import { later, shows } from '../screen.ts';

test('the notices come up over the home screen, though they are there before it', async () => {
  await played();
  answers['/notice'] = { code: 0, data: [{ tag: '开服', title: '丹墀新开', content: '请入朝' }] };
  await retrieveProxy(GameProxy).getNotice();
  sendNotification(GuideCommand.DATA_INIT, Object.values(Guide.Type));
  sendNotification(SceneCommand.SHOW_HOME);
  await later();
  expect(shows('丹墀新开')).toBe(true);
});
