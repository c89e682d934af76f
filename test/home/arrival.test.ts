import { expect, test } from 'vitest';
import { Guide } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { installViews } from '../../src/app/views.ts';
import { GuideCommand } from '../../src/home/GuideCommand.ts';
import { HomeUI } from '../../src/home/HomeUI.ts';
import { NoticeDialog } from '../../src/home/notices/NoticeDialog.ts';
import { stage } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameProxy } from '../../src/net/GameProxy.ts';
import { unseen as played } from '../unseen.ts';
import { answers } from '../net/court.ts';
import { later, shows } from '../screen.ts';
import { serve } from '../ui/serve.ts';

test('the notices come up over the home screen, though they are there before it', async () => {
  await played();
  answers['/notice'] = { code: 0, data: [{ tag: '开服', title: '丹墀新开', content: '请入朝' }] };
  await retrieveProxy(GameProxy).getNotice();
  await serve({}, {}, ['home']);
  installViews({ HomeUI, NoticeDialog });
  registerSceneCommand(stage.add(AppContainer));
  sendNotification(GuideCommand.DATA_INIT, Object.values(Guide.Type));
  sendNotification(SceneCommand.SHOW_HOME);
  await later();
  expect(shows('丹墀新开')).toBe(true);
});
