/*
 * Builds a light with four stars around it and keeps them moving. When loaded, the script gives
 * its node a Pastime that asks shine for the movements of a round, in which light and stars play
 * together.
 */
import { fadeIn, fadeOut, on, repeat, scaleTo, sequence, together, turnBy } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { Pastime } from '../../engine/pastimes.ts';
import { node, type Placing } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { figure } from './figures.ts';

/** Light and stars behind somebody who is celebrated. */
class Glory extends bound({ light: Node, stars: Node }, Component) {
  onLoad() {
    const { light, stars } = this;
    // Shrinks to 0.6 of the star's own scale and returns to it, so 0.7 goes to 0.42 and back.
    const twinkle = (star: Node) => {
      const { scale } = star;
      return on(star, repeat(sequence(scaleTo(0.8, 0.6 * scale), scaleTo(0.8, scale)), 2));
    };
    // The parts end together after 3.2 seconds, as two times 0.8 + 0.8 is 3.2, with the light
    // turned fully round and the stars visible again.
    const shine = () =>
      together(
        on(light, turnBy(3.2, 360)),
        on(stars, repeat(sequence(fadeOut(0.8), fadeIn(0.8)), 2)),
        ...stars.children.map(twinkle),
      );
    this.node.attach(new Pastime(shine, true));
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
