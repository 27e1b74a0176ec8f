/*
 * Binds scripts to a small tree of nodes and checks what lands in their fields, or which error
 * comes instead. The tree is built anew from its plan for each case, and no scene is opened. One
 * test follows fields through two layers of `bound`, the other goes through the ways in which
 * binding fails.
 */
import { expect, test } from 'vitest';
import { attachScript, bound, type Fields, maybe } from './bind.ts';
import { Button } from './button.ts';
import { Component } from './component.ts';
import { Node } from './node.ts';
import { node } from './plan.ts';

const room = () =>
  node(
    'room',
    {},
    node('shelf', {}, node('egg', { in: 'eggs' }), node('egg', { in: ['eggs', 'toys'] })),
    node('egg', { with: () => [new Button()] }),
  )({});

test('a script finds its nodes and components by name, the nearest first, and those of the class that it extends', () => {
  class Room extends bound({ shelf: Node, eggs: [Node] }, Component) {}
  class Kitchen extends bound({ egg: Button, door: maybe(Node) }, Room) {}
  const root = room();
  const script = attachScript(root, new Kitchen());
  expect(script.shelf).toBe(root.children[0]);
  expect(script.eggs).toEqual(root.children[0].children);
  // Three nodes are called "egg". The one right below the root wins over the two on the shelf, and
  // as it alone has a Button, a deeper match would throw.
  expect(script.egg.node).toBe(root.children[1]);
  expect(script.door).toBeUndefined();
});

test.each<[string, Fields, string]>([
  ['that the scene lacks', { door: Node }, 'room has no node "door"'],
  ['of another kind', { shelf: Button }, '"shelf" is no Button'],
  ['that every script has', { node: Node }, 'room: "node" means something else'],
])('a field %s is an error that names both', (_, fields, message) => {
  // The field `node` fails before the tree is searched, because a Component has a property of that
  // name from its beginning.
  expect(() => attachScript(room(), new (class extends bound(fields, Component) {})())).toThrow(message);
});
