import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import type { TaskStripUI } from '../../layouts/home/screen/TaskStripUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ShareProxy } from '../../net/ShareProxy.ts';
import { MainTaskProxy } from '../MainTaskProxy.ts';

/** How the strip looks while the player is at his task, and when its reward waits. */
const looks = {
  busy: { width: 350, color: '#ffffff', key: 'main_task_question_atlas' },
  done: { width: 530, color: '#00ff00', key: 'main_task_exclamation_atlas' },
};

/** The room behind a title that is too long for these widths. */
const margin = 28;

/** Shows the player's task; one for sharing the game goes before that of the main line. */
export function showTask(strip: TaskStripUI): void {
  const shareTask = retrieveProxy(ShareProxy).shareData?.shareTask;
  const task = shareTask ?? retrieveProxy(MainTaskProxy).data;
  if (!task) return;
  // After the last task of the main line the strip is removed. While the server hasn't sent a task yet it is only hidden.
  if (task.isOver) return strip.removeSelf();
  strip.visible = !!shareTask || !!task.id;
  const { id, progress, target } = task;
  const isDone = (progress ?? 0) >= (target ?? 0);
  const { width, color, key } = looks[isDone ? 'done' : 'busy'];
  const title = id ? `${id}.${qvConcatText(tables.mainTaskConfig[id]?.title ?? '')}` : qvConcatText('分享到社交平台');
  strip.mainlineTaskTitle.set({ color });
  strip.mainlineTaskTitle.text = isDone ? `${title}（${qvConcatText('可领取')}）` : title;
  strip.width = Math.max(width, strip.mainlineTaskTitle.left! + strip.mainlineTaskTitle.width + margin);
  strip.animation.key = key;
}
