import {
  between,
  decoy,
  display,
  findCompanion,
  level,
  loose,
  Node,
  pressTogether,
  right,
  tapDecoy,
} from '../../level/words/sorrel.ts';

/** Each looks at the other's phone. Who taps both of them at once finds somebody. */
export class LevelSorrel18_30 extends level({ couple: Node, eyeArr: [Node], boy: Node, girl: Node }) {
  openTouch() {
    const { couple, boy, girl } = this;
    const [hisOther, his, hers, hersOther] = this.eyeArr;
    const peek = () => {
      if (his.x < -48 || hers.x > 34) return;
      display(couple, 'couple2');
      hisOther.x += 14;
      hersOther.x -= 14;
      right(couple);
    };
    // No further than the whites of their eyes.
    loose(his, { along: 'x', within: between({ xMin: -63.907, xMax: -44.504 }), moved: peek });
    loose(hers, { along: 'x', within: between({ xMin: 30.901, xMax: 46.711 }), moved: peek });
    decoy(couple);
    tapDecoy(boy, girl);
    pressTogether([boy, girl], 0.03, () => findCompanion('LevelCase7_ClickTwoPeopleAtTheSameTime'));
  }
}
