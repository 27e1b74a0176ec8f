import { fadeIn, fadeOut, repeat, scaleTo, sequence, turnBy } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { node, type Placing } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { adorn } from '../../panels/pieces.ts';
import { figure } from './figures.ts';

/** Every painted frame costs: the light turns as long as one looks at it, and then it only shines. */
const TURNS = 3;

/** Light and stars behind somebody who is celebrated. */
class Glory extends bound({ light: Node, stars: Node }, Component) {
  onEnable() {
    const { light, stars } = this;
    adorn(light, repeat(turnBy(3, 360), TURNS));
    adorn(stars, repeat(sequence(fadeOut(0.8), fadeIn(0.8)), 2 * TURNS));
    for (const star of stars.children) {
      const { scale } = star;
      adorn(star, repeat(sequence(scaleTo(0.8, 0.6 * scale), scaleTo(0.8, scale)), 2 * TURNS));
    }
  }
}

/** Its sheet has the pictures "light" and "star". */
export const glory = (name: string, placing: Placing = {}) =>
  figure(
    Glory,
    name,
    placing,
    sprite('light', 'light'),
    node(
      'stars',
      {},
      sprite('', 'star', { at: [-118, 64] }),
      sprite('', 'star', { at: [112, 92], scale: 0.7 }),
      sprite('', 'star', { at: [126, -38] }),
      sprite('', 'star', { at: [-104, -72], scale: 0.6 }),
    ),
  );
