import { fadeOut, remove, scaleTo, sequence, wait, wobble } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';

/** The builders are at work in a cloud of dust, and beat a drum to it. */
export class upgradeHousePrefab extends bound({ mainLayer: Node, clouds: [Node], drum: Node }, Component) {
  start() {
    for (const [place, cloud] of this.clouds.entries())
      cloud.run(sequence(wait(0.06 * place), scaleTo(0.25, 1.1), scaleTo(0.6, 1.4)));
    this.drum.run(wobble(0.96, 12, 4));
    this.node.run(sequence(wait(0.8), fadeOut(0.4), remove()));
  }
}
