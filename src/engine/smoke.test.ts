/*
 * Takes one scene through its life, from opening to a tap and a finished action, with the clock
 * wound by hand through `step`.
 */
import { expect, test } from 'vitest';
import { moveBy, sequence, wait } from './actions.ts';
import { attachScript, bound } from './bind.ts';
import { Component } from './component.ts';
import { step } from './frame.ts';
import { Node } from './node.ts';
import { node } from './plan.ts';
import { openScene, scenes } from './scenes.ts';
import { feedTouch } from './touches.ts';

class Script extends bound({ box: Node, eggs: [Node] }, Component) {
  taps = 0;
  onLoad() {
    this.box.on('touchend', ({ touch }) => (this.taps += touch.isTap ? 1 : 0));
  }
}

test('a scene lives', async () => {
  let script!: Script;
  scenes.put('one', () => {
    const root = node('canvas', { size: [640, 1136] }, node('box', { size: [100, 100], at: [0, 50], in: 'eggs' }))({});
    script = attachScript(root, new Script());
    return root;
  });
  openScene('one');
  step();
  expect(script.eggs).toEqual([script.box]);
  // The box's middle: half of 640 × 1136 is (320, 568), and the box sits 50 higher. Lifting one
  // pixel aside still counts as a tap.
  feedTouch('down', 1, { x: 320, y: 618 });
  feedTouch('up', 1, { x: 321, y: 618 });
  step();
  expect(script.taps).toBe(1);
  script.box.run(sequence(wait(0.1), moveBy(0.2, 10, 0)));
  // 0.1 s of waiting and 0.2 s of moving make 18 frames at 60 a second.
  for (let i = 0; i < 18; i++) step();
  expect(script.box.x).toBe(10);
  expect(script.box.running()).toBe(0);
});
