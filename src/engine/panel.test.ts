/*
 * Plays touches on small scenes to check when a panel lets a finger through. `openWith` builds the
 * scene and gives a finder by name; `play` then runs waits and touches one after the other, so the
 * seconds in each test count against the times in which a panel comes or leaves. Mocks on buttons
 * and on the ground tell who has heard a touch.
 */
import { expect, test, vi } from 'vitest';
import { hide } from './actions.ts';
import { button } from './button.ts';
import type { Component } from './component.ts';
import { Panel, panel, Rising, Springing, Surprise, shade } from './panel.ts';
import { node } from './plan.ts';
import { atOnce, drag, hold, inTurn, play, tap, taps, wait } from './testing/play.ts';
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
  // By 0.3 the paper's spring of 0.25 is over. The paper reaches from -200 to 200 and its button
  // from -150 to -50, so a tap at 100 meets bare paper.
  await play(wait(0.3), tap([0, 100]));
  expect([ground, close, press].map(heard => heard.mock.calls.length)).toEqual([0, 0, 0]);
  await play(tap([0, 400]), tap('button'));
  expect([ground, close, press].map(heard => heard.mock.calls.length)).toEqual([0, 1, 1]);

  const { node: root } = find('panel').get(Panel)!;
  root.get(Panel)!.close(hide());
  await play(tap('button'));
  expect(press).toHaveBeenCalledTimes(1);
  // Fading out takes 0.12. After that the panel is hidden and the same spot belongs to the ground,
  // whose single call also shows that no earlier tap leaked through.
  await play(wait(0.1), tap([0, 400]));
  expect([root.active, ground.mock.calls.length]).toEqual([false, 1]);

  root.active = true;
  await play(wait(0.3), tap('button'));
  expect([root.opacity, press.mock.calls.length]).toEqual([255, 2]);
});

test.each([
  ['a paper that rises', Rising, 0.5],
  ['a panel that surprises', Surprise, 0.3],
])('in %s under a finger nothing is pressed, however long that stays', async (_, Coming, soon) => {
  const press = vi.fn();
  openWith(
    node('panel', { size: [400, 400], with: () => [new Coming()] }, button('button', press, { size: [200, 100] })),
  );
  // The rising paper needs 0.25 + 0.4 = 0.65, so this finger lands at 0.5 while it still comes and
  // lifts at about 1. A touch once lost stays lost, even though the paper has arrived by then.
  await play(wait(soon), hold([0, 0], 0.5));
  expect(press).not.toHaveBeenCalled();
  await play(wait(0.4), tap('button'));
  expect(press).toHaveBeenCalledTimes(1);
});

/** Something to tap at, and a panel that is to cover it. */
function openBelow(Coming: new () => Component) {
  const press = vi.fn();
  const find = openWith(
    node('ground', { size: [640, 1136] }),
    node(
      'panel',
      { size: [400, 400], active: false, with: () => [new Coming()] },
      button('there', press, { size: [300, 100] }),
      button('elsewhere', press, { size: [300, 100], at: [0, 150] }),
    ),
  );
  find('ground').on('touchstart', () => {});
  return { press, panel: find('panel') };
}

test.each([
  ['a paper that rises', Rising],
  ['a panel that surprises', Surprise],
])('who taps away while %s presses nothing there until he has paused, or gone elsewhere', async (_, Coming) => {
  const { press, panel } = openBelow(Coming);
  const drum = (x: number) => inTurn(...Array.from({ length: 6 }, () => inTurn(tap([x, 0]), wait(0.12))));
  const withTwoFingers = atOnce(drum(-70), inTurn(wait(0.1), drum(70)));
  // Taps at the ground, uncovers the panel and goes on in the same way. It expects no press since
  // the mock was last cleared.
  const surprise = async (away = taps(12, [0, 0])) => {
    panel.active = false;
    await play(wait(0.4), away);
    panel.active = true;
    await play(away);
    expect(press).not.toHaveBeenCalled();
  };
  await surprise(withTwoFingers);
  await surprise(inTurn(...Array.from({ length: 6 }, () => inTurn(drag([-70, 0], [140, 0], 0.15), wait(0.1)))));
  await surprise();
  await play(wait(0.4), taps(3, 'there'));
  expect(press).toHaveBeenCalledTimes(3);
  // Without this, the check inside `surprise` would still see the three presses from above.
  press.mockClear();
  await surprise();
  await play(tap('elsewhere'), tap('there'));
  expect(press).toHaveBeenCalledTimes(2);
});

test('who sees a paper rise and taps at its button until that is there has pressed it', async () => {
  const { press, panel } = openBelow(Rising);
  panel.active = true;
  // These taps begin only after the panel has appeared. Those before 0.65 are still lost, so the
  // number that counts is left open.
  await play(wait(0.5), taps(4, [0, 0]));
  expect(press).toHaveBeenCalled();
});

test('a button that was pressed when its panel left comes back unpressed', async () => {
  const find = openWith(
    panel(
      'panel',
      {},
      button('button', () => {}, { size: [200, 100] }),
    ),
  );
  const root = find('panel');
  const its = root.get(Panel)!;
  // The panel starts to leave at 0.1 and the finger lifts at 0.15, within the fade, so the lift is
  // kept from the button.
  its.after(0.1, () => its.close(hide()));
  await play(hold('button', 0.15), wait(0.3));
  expect(root.active).toBe(false);
  root.active = true;
  await play(wait(0.1));
  expect(find('button').sway).toBeUndefined();
});
