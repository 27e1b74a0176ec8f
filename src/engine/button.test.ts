/*
 * Taps on buttons in a small level and reads from `heard` who was called, in which order and with
 * which text. The scene and `heard` are made anew before each test, so a test may move, hide or
 * disable nodes freely. Two scripts with the same method, on the level and on the panel, show
 * which one a button finds on its way up. The later tests change the scene between taps and check
 * which of these still count.
 */
import { beforeEach, expect, test } from 'vitest';
import { Button, button, methodsOf } from './button.ts';
import { Component } from './component.ts';
import type { Node } from './node.ts';
import { node } from './plan.ts';
import { drag, play, tap, taps, wait } from './testing/play.ts';
import { openWith } from './testing/scene.ts';
import { Toggle, toggle } from './toggle.ts';
import type { TouchEvent } from './touches.ts';

class Script extends Component {
  constructor(private name: string) {
    super();
  }
  onTap(event: TouchEvent, text: string) {
    heard.push(`${this.name} ${event.kind} ${text}`);
  }
}

/**
 * `its.onTap` is only the string "onTap"; the button looks for a method of that name from its own
 * node upwards.
 */
const its = methodsOf<Script>();

let heard: string[];
let find: (name: string) => Node;

beforeEach(() => {
  heard = [];
  find = openWith(
    node(
      'level',
      { size: [640, 1136], with: () => [new Script('level')] },
      button('ok', its.onTap, { size: [100, 50], text: 'yes' }),
      node(
        'panel',
        { with: () => [new Script('panel')] },
        button('inner', its.onTap, { size: [100, 50], at: [0, 200] }),
      ),
      button('free', (_, text) => heard.push(`free ${text}`), { size: [100, 50], at: [0, -200], text: 'bird' }),
      toggle('tick', its.onTap, { size: [50, 50], at: [200, 0] }, node('mark', { active: false })),
    ),
  );
  // Buttons stop their touches, so this adds an entry if one of them lets a touchstart through to
  // the level.
  find('level').on('touchstart', () => heard.push('level touched'));
});

/**
 * The timer belongs to the level's script. A button cancels all its own callbacks when its easing
 * ends and when it is disabled, so a timer set on it would be lost.
 */
const later = (seconds: number, act: () => void) => find('level').get(Script)!.after(seconds, act);

test('a tap calls the nearest script that knows the handler, and nobody else hears of it', async () => {
  await play(tap('ok'), tap('inner'), tap('free'));
  expect(heard).toEqual(['level touchend yes', 'panel touchend ', 'free bird']);
});

test('a button whose method nobody above has fails as soon as it comes to life', () => {
  expect(() => openWith(node('level', {}, button('ok', its.onTap, { size: [100, 50] })))).toThrow(
    'Nobody above the button "ok" can "onTap"',
  );
});

test('it takes a finger that lifts over the button, and a button that is awake', async () => {
  // The button is 100 by 50: a finger lifted 100 higher is outside and calls nothing, one lifted
  // 20 to the side is still inside.
  await play(drag('ok', [0, 100]), drag('ok', [20, 0]));
  find('ok').get(Button)!.enabled = false;
  await play(tap('ok'));
  expect(heard).toEqual(['level touchend yes']);
});

test('who goes on tapping on a button does not mean what that brings, also after a while', async () => {
  const panel = find('panel');
  panel.active = false;
  panel.depth = 1;
  panel.children[0].moveTo(0, 0);
  find('ok').get(Button)!.handler = () => later(0.5, () => (panel.active = true));
  // The panel comes after 0.5 seconds, so after 0.6 its inner button covers "ok". The six taps
  // reach that button, which keeps them but does not act.
  await play(tap('ok'), wait(0.6), taps(6, 'ok'));
  expect(heard).toEqual([]);
  await play(wait(0.5), tap('ok'));
  expect(heard).toEqual(['panel touchend ']);
});

test('nor does he mean what lies below the panel that he has closed; a button that stays hears each tap', async () => {
  const panel = find('panel');
  panel.depth = 1;
  panel.children[0].moveTo(0, 0);
  find('inner').get(Button)!.handler = () => {
    // `push` gives the new length, so the third tap closes the panel.
    if (heard.push('inner') === 3) panel.active = false;
  };
  // Of nine taps three reach "inner"; the other six fall on "ok" below and count for nothing until
  // the player has paused.
  await play(taps(9, [0, 0]), wait(0.4), tap('ok'));
  expect(heard).toEqual(['inner', 'inner', 'inner', 'level touchend yes']);
});

test('who goes on tapping on a button that goes and comes back means it again', async () => {
  const { node } = find('ok').get(Button)!;
  node.get(Button)!.handler = () => {
    heard.push('ok');
    node.active = false;
    later(0.2, () => (node.active = true));
  };
  await play(taps(6, [0, 0]));
  expect(heard).toEqual(['ok', 'ok']);
});

test('a copy is a button of its own', async () => {
  const twin = find('level').add(find('ok').copy());
  twin.moveTo(0, 400);
  // If the two shared one Button, the second tap would say "twin" as well.
  twin.get(Button)!.text = 'twin';
  await play(tap([0, 400]), tap('ok'));
  expect(heard).toEqual(['level touchend twin', 'level touchend yes']);
});

test('a toggle has changed when its handler is called', async () => {
  const { node } = find('tick').get(Toggle)!;
  const states: boolean[] = [];
  node.get(Toggle)!.handler = () => states.push(node.get(Toggle)!.on);
  await play(tap('tick'), tap('tick'));
  expect(states).toEqual([true, false]);
  expect(find('mark').active).toBe(false);
});
