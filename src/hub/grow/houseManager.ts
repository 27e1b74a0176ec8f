/*
 * Draws a house as a single sprite whose picture is picked by the id of its stage.
 */
import { Component } from '../../engine/component.ts';
import { node, type Placing } from '../../engine/plan.ts';
import { Sprite } from '../../engine/sprite.ts';
import { show } from './figures.ts';

/** The house in one of its stages. */
export class houseManager extends Component {
  currentID = 1;

  init(id: number) {
    console.log('当前房子id：', id);
    this.currentID = id;
    // The condition turns false once a later init has asked for another stage.
    show(this, [[this.node, `common/GrowSystem/house/house_${id}`]], () => id === this.currentID);
  }
}

export const house = (name: string, placing: Placing = {}) =>
  node(name, { size: [300, 235], with: () => [new Sprite(), new houseManager()], ...placing });
