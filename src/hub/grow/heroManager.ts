import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { node, type Placing } from '../../engine/plan.ts';
import { figure, part, show, sway } from './figures.ts';
import { HeroFrameArr, HeroPosArr } from './heroData.ts';

const folder = 'common/GrowSystem/role';

/** What the hero's face tells; the last one is how he is taken aback. */
export const State = { default: 0, shy: 1, laugh: 2, cry: 3 } as const;
export type State = (typeof State)[keyof typeof State];

const faceOf = (state: State) => `${folder}/mouth_${state}`;

/** The hero in one of his ranks. */
export class heroManager extends bound({ head: Node, foot: Node, mouth: Node, mouthEmpty: Node }, Component) {
  static readonly State = State;
  currentID = 1;
  private state: State = State.default;

  start() {
    this.shakeHead();
  }

  /** Shows him in a rank, and calls back when he is to be seen. */
  init(id: number, shown = () => {}) {
    console.log('当前人物id：', id);
    this.currentID = id;
    const { head, foot, mouth, mouthEmpty } = this;
    const [headFrame, footFrame] = HeroFrameArr[id - 1];
    const places = HeroPosArr[id - 1];
    [head.anchorX, head.anchorY] = places.anchor;
    head.moveTo(...places.head);
    foot.moveTo(...places.foot);
    mouthEmpty.moveTo(...places.mouth);
    const looks = [
      [head, `${folder}/${headFrame}`],
      [foot, `${folder}/${footFrame}`],
      [mouth, faceOf(State.default)],
    ] as const;
    const dressed = (isWhole: boolean) => {
      if (!isWhole) return;
      this.changeMouth(State.default);
      shown();
    };
    show(this, looks, () => id === this.currentID, dressed);
  }

  /** Fits a face into the place that the head leaves for it. */
  changeMouth(state: State) {
    const { mouth, mouthEmpty } = this;
    this.state = state;
    const fit = () => {
      mouth.scale = Math.min(mouthEmpty.width / mouth.width, mouthEmpty.height / mouth.height);
      mouth.position = mouthEmpty.position;
    };
    show(this, [[mouth, faceOf(state)]], () => state === this.state, fit);
  }

  shakeHead() {
    sway(this.head);
  }
}

/** He stands on the lower edge of his box. */
export const hero = (name: string, placing: Placing = {}) =>
  figure(
    heroManager,
    name,
    { size: [126, 210], anchor: [0.5, 0], ...placing },
    part('foot', { anchor: [0.5, 0] }),
    part('head', {}, node('mouthEmpty', { size: [78, 78] }), part('mouth')),
  );
