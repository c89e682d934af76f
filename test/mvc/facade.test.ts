import { expect, test, vi } from 'vitest';
import {
  Mediator,
  Proxy,
  listen,
  notice,
  registerCommand,
  registerProxy,
  removeCommand,
  retrieveProxy,
  routesTo,
  sendNotification,
} from '../../src/mvc/index.ts';
import { takeFaults } from '../faults.ts';

const RING = notice<string>('ring');
const DOOR = notice('door');

class View {
  readonly heard: string[] = [];
  dispose = (): void => {};
  onDispose(handler: () => void): void {
    this.dispose = handler;
  }
}

class ViewMediator extends Mediator<View> {
  protected override listen(): void {
    this.on(RING, (who) => this.view.heard.push(who));
  }
}

test('the command hears first, then the listeners in order, and nested notifications arrive whole', () => {
  const log: string[] = [];
  registerCommand(RING, (who) => {
    log.push(`command ${who}`);
    sendNotification(DOOR);
    log.push('command done');
  });
  const stops = [
    listen(DOOR, () => log.push('door')),
    listen(RING, () => log.push('first')),
    listen(RING, () => log.push('second')),
  ];
  sendNotification(RING, 'A');
  expect(log).toEqual(['command A', 'door', 'command done', 'first', 'second']);
  stops.forEach((stop) => stop());
  removeCommand(RING);
});

test('a handler that throws is logged and keeps nobody from hearing', () => {
  const heard = vi.fn();
  const stops = [
    listen(DOOR, () => {
      throw new Error('broken');
    }),
    listen(DOOR, heard),
  ];
  sendNotification(DOOR);
  expect(heard).toHaveBeenCalledOnce();
  expect(takeFaults()).toMatchObject([{ cause: { message: 'broken' } }]);
  stops.forEach((stop) => stop());
});

test('a view built again takes the place of the old one; views with keys live side by side; a disposed view is deaf', () => {
  const [old, now, side] = [new View(), new View(), new View()];
  new ViewMediator(old);
  new ViewMediator(now);
  new ViewMediator(side, 'side');
  sendNotification(RING, 'A');
  now.dispose();
  sendNotification(RING, 'B');
  expect([old.heard, now.heard, side.heard]).toEqual([[], ['A'], ['A', 'B']]);
  side.dispose();
});

test('routes reach the proxy that is registered when the notification comes', () => {
  class Bell extends Proxy {
    rung = '';
    removed = false;
    override onRemove(): void {
      this.removed = true;
    }
  }
  const on = routesTo(Bell);
  on(RING, (bell, who) => {
    bell.rung = who;
  });
  const first = new Bell();
  registerProxy(first);
  registerProxy(new Bell());
  sendNotification(RING, 'C');
  expect([first.rung, first.removed, retrieveProxy(Bell).rung]).toEqual(['', true, 'C']);
});

test('no proxy takes a notice from whoever has it, nor binds one twice; a new start binds all anew', () => {
  class Bell extends Proxy {}
  class Gong extends Proxy {}
  const [TOLL, PAGE] = [notice('toll'), notice('page')];
  registerCommand(PAGE, () => {});
  for (let start = 0; start < 2; start++) {
    const on = routesTo(Bell);
    on(TOLL, () => {});
    expect(() => on(TOLL, () => {})).toThrow('"toll" has a command already');
  }
  for (const taken of [TOLL, PAGE]) expect(() => routesTo(Gong)(taken, () => {})).toThrow('Gong can only hear it');
});
