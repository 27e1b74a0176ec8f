import {
  anywhere,
  display,
  drag,
  inArea,
  isSeen,
  level,
  Node,
  nothing,
  right,
  takenOff,
  tap,
  tapDecoy,
  wrong,
} from '../../level/words.ts';

/** Nothing mirrors the sun as well as the magician's head, once wig and cloud are out of its way. */
export class LevelSorrel17_58 extends level({
  cloud: Node,
  fire: Node,
  hair: Node,
  light: Node,
  man: Node,
  sun: Node,
  wood: Node,
}) {
  openTouch() {
    const { cloud, fire, hair, light, man, sun } = this;
    const shine = () => {
      if (hair.active || !isSeen(sun, cloud)) return;
      for (const node of [fire, light]) node.active = true;
      display(man, 'bow');
      right(this.node);
    };
    tapDecoy(this.wood, man);
    tap(sun, wrong, { at: 'release' });
    drag(cloud, anywhere, shine, { along: 'x', within: inArea });
    drag(
      hair,
      takenOff,
      () => {
        hair.active = false;
        shine();
      },
      { miss: nothing },
    );
  }
}
