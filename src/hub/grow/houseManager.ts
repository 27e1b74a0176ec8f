import { Component } from '../../engine/component.ts';
import { node, type Placing } from '../../engine/plan.ts';
import { Sprite } from '../../engine/sprite.ts';
import { show } from './figures.ts';

/** The house in one of its stages. */
export class houseManager extends Component {
  currentID = 1;

  /** Shows a stage, and calls back when it is to be seen. */
  init(id: number, shown = () => {}) {
    console.log('当前房子id：', id);
    this.currentID = id;
    show(this, [[this.node, `common/GrowSystem/house/house_${id}`]], () => id === this.currentID, shown);
  }
}

export const house = (name: string, placing: Placing = {}) =>
  node(name, { size: [300, 235], with: () => [new Sprite(), new houseManager()], ...placing });
