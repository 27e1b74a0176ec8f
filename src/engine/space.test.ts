/*
 * Checks the arithmetic of nested nodes: boxes and points carried through their parents, adoption
 * by another parent, and order among siblings. Most cases build a child in a placed parent with
 * `inside` and compare rounded numbers, since turning leaves tiny errors.
 */
import { expect, test } from 'vitest';
import { meet } from './geometry.ts';
import { Node } from './node.ts';
import { node, type Placing } from './plan.ts';

/** A node of 20 × 10 in a parent that is placed like this. */
const inside = (parent: Placing, own: Placing = {}) => {
  const outer = node('parent', parent, node('child', { size: [20, 10], ...own }))({});
  return outer.children[0];
};

/**
 * Adding 0 turns -0 into 0, which `toEqual` would tell apart.
 */
const rounded = (box: object) => Object.values(box).map(value => Math.round(value * 100) / 100 + 0);

// Boxes are x, y, width, height with y upwards, from the lower left corner. A quarter turn
// clockwise carries the child's middle from (30, 0) to (0, -30) and swaps its sides: -5, -40, 10,
// 20.
test.each<[string, Placing, Placing, number[]]>([
  ['plain', { at: [100, 50] }, { at: [5, 0] }, [95, 45, 20, 10]],
  ['under a quarter turn clockwise', { rotation: 90 }, { at: [30, 0] }, [-5, -40, 10, 20]],
  ['turned itself, by an eighth', {}, { rotation: 45 }, [-10.61, -10.61, 21.21, 21.21]],
  ['under a scaled parent', { scale: [2, 3] }, { at: [10, 10] }, [0, 15, 40, 30]],
  ['under a mirrored parent', { scale: [-1, 1] }, { at: [30, 0], anchor: [0, 0] }, [-50, 0, 20, 10]],
  ['hidden', { active: false, at: [10, 0] }, {}, [0, -5, 20, 10]],
])('a world box, %s', (_, parent, own, box) => {
  expect(rounded(inside(parent, own).worldBox)).toEqual(box);
});

// The child's middle lies at 100 + 2 × 5 = 110, so it spans 90 to 130 and -10 to 10. The shown
// node, doubled too, reaches up to 42: hence a height of 52.
test('the box in the parent leaves the parent out, the box with children leaves hidden ones out', () => {
  const child = inside({ at: [100, 0], scale: 2 }, { at: [5, 0] });
  expect(rounded(child.box)).toEqual([-5, -5, 20, 10]);
  child.add(node('shown', { at: [0, 20], size: [2, 2] })({}));
  child.add(node('hidden', { at: [900, 0], size: [2, 2], active: false })({}));
  expect(rounded(child.worldBoxWithChildren)).toEqual([90, -10, 40, 52]);
});

test('boxes that only touch do meet', () => {
  const box = { x: 0, y: 0, width: 10, height: 10 };
  expect(meet(box, { ...box, x: 10 })).toBe(true);
  expect(meet(box, { ...box, x: 10.1 })).toBe(false);
});

// Three points that are not in one line pin down place, turn, size and mirroring together.
test.each<[string, Placing, Placing]>([
  ['turned and scaled', { at: [10, 20], rotation: 30, scale: 2 }, { at: [-5, 0], rotation: 200, scale: 0.5 }],
  ['mirrored', { scale: [-1, 1], rotation: 10 }, { at: [7, 7], scale: [2, -2] }],
])('an adopted node stays where it is on the screen, between parents that are %s', (_, first, second) => {
  const child = inside(first, { at: [3, 4], rotation: 15, anchor: [0, 1] });
  const other = node('', second)({});
  const before = [child.worldPoint(), child.worldPoint({ x: 20, y: 0 }), child.worldPoint({ x: 0, y: -10 })];
  other.adopt(child);
  expect(child.parent).toBe(other);
  const after = [child.worldPoint(), child.worldPoint({ x: 20, y: 0 }), child.worldPoint({ x: 0, y: -10 })];
  expect(after.flatMap(rounded)).toEqual(before.flatMap(rounded));
});

// Scale [2, -3] turned by 200 would look the same, so points alone cannot tell; here the signs
// themselves must survive.
test('what is mirrored from left to right is still so when it is adopted', () => {
  const child = inside({}, { scale: [-2, 3], rotation: 20 });
  const sides = ({ scaleX, scaleY, rotation }: Node) => rounded({ scaleX, scaleY, rotation });
  node('', {})({}).adopt(child);
  expect(sides(child)).toEqual([-2, 3, 20]);
  node('', { scale: [-1, 1] })({}).adopt(child);
  expect(sides(child)).toEqual([2, 3, -20]);
});

test('a place among the siblings', () => {
  const parent = new Node();
  const [a, b, c] = ['a', 'b', 'c'].map(name => parent.add(new Node(name)));
  const order = () => parent.children.map(child => child.name).join('');
  // Negative places count from the end: -1 is the last.
  a.place = -1;
  expect(order()).toBe('bca');
  a.place = 1;
  expect(order()).toBe('bac');
  c.place = 0;
  expect(order()).toBe('cba');
  expect([a, b, c].map(child => child.place)).toEqual([2, 1, 0]);
});
