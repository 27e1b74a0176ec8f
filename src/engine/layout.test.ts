/*
 * Checks where a layout puts its children and how large it becomes, first by calling `arrange`
 * directly, then in an open scene, where hiding a child sets it off.
 */
import { expect, test } from 'vitest';
import { type Grid, Layout, layout } from './layout.ts';
import { node, type Placing } from './plan.ts';
import { openWith } from './testing/scene.ts';

const box = (name: string, placing: Placing = {}) => node(name, { size: [40, 20], ...placing });

// Places count from the node's anchor, with y upwards. Two columns with gaps of 10 and 20 are 40 +
// 10 + 40 = 90 wide, so the first box has its middle at -45 + 20 = -25.
test.each<[Placing & Grid, [number, number], [number, number][]]>([
  [
    {},
    [120, 20],
    [
      [-40, 0],
      [0, 0],
      [40, 0],
    ],
  ],
  [
    { spacing: 10, inset: 5 },
    [150, 30],
    [
      [-50, 0],
      [0, 0],
      [50, 0],
    ],
  ],
  [
    { columns: 1, spacing: 10 },
    [40, 80],
    [
      [0, 30],
      [0, 0],
      [0, -30],
    ],
  ],
  [
    { columns: 1, anchor: [0.5, 1] },
    [40, 60],
    [
      [0, -10],
      [0, -30],
      [0, -50],
    ],
  ],
  [
    { columns: 2, spacing: [10, 20] },
    [90, 60],
    [
      [-25, 20],
      [25, 20],
      [-25, -20],
    ],
  ],
])('three boxes with %o', (grid, size, places) => {
  const root = layout('', grid, box('a'), box('b'), box('c'))({});
  root.get(Layout)!.arrange();
  expect([root.width, root.height]).toEqual(size);
  expect(root.children.map(({ x, y }) => [x, y])).toEqual(places);
});

test('others close up around one that vanishes, unless the layout is switched off', () => {
  const find = openWith(layout('row', {}, box('a'), box('b', { scale: 2 }), box('c', { anchor: [0, 0.5] })));
  const places = () => ['a', 'b', 'c'].map(name => find(name).x);
  // Scaled, `b` takes 80, so the row is 160 wide. The cell of `c` has its middle at 60, but its
  // anchor is its left edge: 40.
  expect(places()).toEqual([-60, 0, 40]);
  find('b').active = false;
  expect(places()).toEqual([-20, 0, 0]);
  find('row').get(Layout)!.enabled = false;
  find('b').active = true;
  expect(places()).toEqual([-20, 0, 0]);
  // Switching off stops only what follows by itself; a direct call still arranges.
  find('row').get(Layout)!.arrange();
  expect(places()).toEqual([-60, 0, 40]);
});
