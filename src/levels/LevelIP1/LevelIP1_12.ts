import {
  display,
  drag,
  level,
  Node,
  press,
  progress,
  right,
  stir,
  takenOff,
  unlisten,
  vanish,
  whollyInFrame,
  wrong,
} from '../../level/words.ts';

/** His car stands behind a bush, and before the bush stands somebody else's. */
export class LevelIP1_12 extends level({ flag: Node, car1: Node, car2: Node, girl: Node, grass: Node, man: Node }) {
  openTouch() {
    const { flag, car1, car2, girl, grass, man } = this;
    press([man, girl], wrong);
    // Whoever pulls at the bush too early, or at what looks out above it, sees what holds it.
    press([grass, flag, car2], () => {
      for (const each of [grass, car1]) stir(each);
    });
    /** Pushed over an edge of the picture, not only nudged: that counts, but no face says that it is the wrong way. */
    const isAway = (cover: Node) => takenOff(cover) && !whollyInFrame(cover.position, cover);
    const getIn = () => {
      vanish(grass);
      display(girl, 'girl_glad');
      display(man, 'man_glad');
      right(car2);
    };
    const freeBush = () => {
      vanish(car1);
      unlisten(grass);
      drag(grass, isAway, getIn, { moved: progress });
    };
    // Not pushed far enough, it rolls back, so that one sees that it can roll.
    drag(car1, isAway, freeBush, { moved: progress, back: 0.5 });
  }
}
