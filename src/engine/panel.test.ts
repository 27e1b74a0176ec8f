import { expect, test, vi } from 'vitest';
import { hide } from './actions.ts';
import { button } from './button.ts';
import { Panel, panel, Rising, Springing, shade } from './panel.ts';
import { node } from './plan.ts';
import { play, tap, wait } from './testing/play.ts';
import { openWith } from './testing/scene.ts';

test('a panel keeps its touches, closes beside its paper, and is deaf while it goes', async () => {
  const [ground, close, press] = [vi.fn(), vi.fn(), vi.fn()];
  const find = openWith(
    node('ground', { size: [640, 1136] }),
    panel(
      'panel',
      {},
      shade(close),
      node(
        'paper',
        { size: [400, 400], with: () => [new Springing()] },
        button('button', press, { size: [200, 100], at: [0, -100] }),
      ),
    ),
  );
  find('ground').on('touchstart', ground);
  await play(wait(0.3), tap([0, 100]));
  expect([ground, close, press].map(heard => heard.mock.calls.length)).toEqual([0, 0, 0]);
  await play(tap([0, 400]), tap('button'));
  expect([ground, close, press].map(heard => heard.mock.calls.length)).toEqual([0, 1, 1]);

  const { node: root } = find('panel').get(Panel)!;
  root.get(Panel)!.close(hide());
  await play(tap('button'));
  expect(press).toHaveBeenCalledTimes(1);
  await play(wait(0.1), tap([0, 400]));
  expect([root.active, ground.mock.calls.length]).toEqual([false, 1]);

  root.active = true;
  await play(wait(0.3), tap('button'));
  expect([root.opacity, press.mock.calls.length]).toEqual([255, 2]);
});

test('a paper that rises into a finger presses nothing', async () => {
  const press = vi.fn();
  openWith(
    node('paper', { size: [400, 400], with: () => [new Rising()] }, button('button', press, { size: [200, 100] })),
  );
  await play(wait(0.5), tap('button'));
  expect(press).not.toHaveBeenCalled();
  await play(wait(0.3), tap('button'));
  expect(press).toHaveBeenCalledTimes(1);
});
