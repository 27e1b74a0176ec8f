import {
  decoy,
  display,
  drag,
  inArea,
  level,
  Node,
  nothing,
  right,
  takenOff,
  tap,
  vanish,
  wield,
  wrong,
} from '../../level/words.ts';

/** Clouds follow wherever one goes. But his hair needn't stay out in the rain. */
export class LevelSorrel13_108 extends level({ cloud1: Node, cloud2: Node, hair: Node, rain: Node, boy: Node }) {
  openTouch() {
    const { hair, boy } = this;
    const packUp = () => {
      vanish(hair, 0.3);
      display(boy, 'dry');
      right(boy);
    };
    wield([this.cloud1, this.cloud2], nothing, { along: 'x', within: inArea, back: 0.6 });
    decoy(this.rain);
    // Also for whoever pulls him towards the houses.
    tap(boy, wrong, { at: 'release' });
    drag(hair, takenOff, packUp, { miss: nothing });
  }
}
