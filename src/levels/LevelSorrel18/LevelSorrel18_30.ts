import {
  between,
  carrying,
  decoy,
  display,
  findCompanion,
  gripTogether,
  level,
  listen,
  Node,
  right,
  tapDecoy,
} from '../../level/words.ts';

/** Each looks at the other's phone. Who presses both of them at once finds somebody. */
export class LevelSorrel18_30 extends level({ couple: Node, eyeArr: [Node], boy: Node, girl: Node }) {
  openTouch() {
    const { couple, boy, girl } = this;
    const [hisOther, his, hers, hersOther] = this.eyeArr;
    const peek = () => {
      if (his.x < -48 || hers.x > 34) return;
      display(couple, 'couple2');
      right(couple);
    };
    /** Both eyes of one look the same way, no further than the whites, whichever the finger has. */
    const gaze = (eyes: Node[], xMin: number, xMax: number) => {
      const look = carrying(eyes, { along: 'x', within: between({ xMin, xMax }), moved: peek });
      for (const eye of eyes) listen(eye, { move: look });
      tapDecoy(...eyes);
    };
    gaze([his, hisOther], -63.907, -44.504);
    gaze([hers, hersOther], 30.901, 46.711);
    decoy(couple);
    tapDecoy(boy, girl);
    gripTogether([boy, girl], () => findCompanion('LevelCase7_ClickTwoPeopleAtTheSameTime'), { secret: true });
  }
}
