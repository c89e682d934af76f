import protobuf from 'protobufjs';
import { expect, test, vi } from 'vitest';
import { type PushId, pushes } from '../../content/proto/numbers.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import { SchoolUI } from '../../src/heroes/school/SchoolUI.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { NetProxy } from '../../src/net/NetProxy.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { maybeBear } from '../../world/features/household/children.ts';
import { addWife } from '../../world/features/household/wives.ts';
import { schema } from '../net/Line.ts';
import { played } from '../played.ts';
import { enter, later, shows, tap, view } from '../screen.ts';

type Plain = Record<string, unknown>;
const messages = protobuf.parse(schema, { keepCase: true }).root.resolveAll().lookup('msg') as protobuf.Namespace;

/** From now on the server leaves out values that are zero, false or empty, unless it has sent another value for them before. */
function spare(): void {
  const told = new Set<string>();
  const spared = (type: protobuf.Type, message: Plain): Plain => {
    const inner = (field: protobuf.Field, value: unknown): unknown =>
      field.resolvedType instanceof protobuf.Type ? spared(field.resolvedType, value as Plain) : value;
    const fields = Object.entries(message).filter(([name, value]) => {
      const place = `${type.name} ${String(message['id'])} ${name}`;
      return value || type.fields[name]!.required ? told.add(place) : told.has(place);
    });
    return Object.fromEntries(
      fields.map(([name, value]) => {
        const field = type.fields[name]!;
        return [name, Array.isArray(value) ? value.map((each) => inner(field, each)) : inner(field, value)];
      }),
    );
  };
  const { receiveMsg } = NetProxy.prototype;
  vi.spyOn(NetProxy.prototype, 'receiveMsg').mockImplementation(function (this: NetProxy, { id, params }) {
    const type = messages.lookupType(pushes[id as PushId]);
    receiveMsg.call(this, { id, params: type.encode(spared(type, type.decode(params) as unknown as Plain)).finish() });
  });
}

test('what a server leaves out counts as zero: a first seat, a hero without a rank, a newborn', async () => {
  spare();
  const hero = 1000;
  const game = await played((player) => {
    heroes(player)[hero]!.level = 100;
    addWife(player, 2018);
    maybeBear(player, 2018, 1);
  });

  await enter(SceneCommand.SHOW_SCHOOL);
  tap('请点击派遣门客学习');
  await later();
  tap('派遣');
  await later();
  expect(shows('当前席位: 1/1')).toBe(true);
  game.wait(10_800);
  await later(1000);
  view(SchoolUI).list.getCell(0)!.heroImg.touch();
  await later(1000);
  expect([shows('当前席位: 0/1'), shows('书籍经验+20')]).toEqual([true, true]);

  sendNotification(GuestCommand.SELECTED_INFO, hero);
  await enter(SceneCommand.SHOW_GUEST_INFO);
  expect(shows('提拔')).toBe(true);

  await enter(SceneCommand.SHOW_CHILDREN);
  expect(shows('0/12')).toBe(true);
});
