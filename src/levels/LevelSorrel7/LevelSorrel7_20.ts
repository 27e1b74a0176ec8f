import { between, drag, dragDecoy, level, Node, onto, pan, press, right, wrong } from '../../level/words.ts';

/** Four photos of her make faces, and one of them has slipped out of sight. The one with her friends stays. */
export class LevelSorrel7_20 extends level({ mainLayer: Node, box: Node, photoArr: [Node], paperArr: [Node] }) {
  openTouch() {
    const { mainLayer, box, photoArr, paperArr } = this;
    const [friends, ...faces] = photoArr;
    pan(mainLayer, { within: between({ xMin: -360, xMax: 0 }) });
    press(box, wrong);
    dragDecoy(friends);
    let shredded = 0;
    drag(faces, onto(box), ({ current }) => {
      current.active = false;
      paperArr[shredded++].active = true;
      if (shredded === faces.length) right(box);
    });
  }
}
