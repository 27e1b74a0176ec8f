import { display, fill, inArea, level, Node, nothing, right } from '../../level/words.ts';

/** Nine things for a journey: the lining of the suitcase tells where each of them belongs. */
export class LevelSorrel17_29 extends level({ box: Node, thingArr: [Node] }) {
  openTouch() {
    const { box, thingArr } = this;
    const packed = () => {
      right(box);
      this.after(0.5, () => {
        for (const thing of thingArr) thing.active = false;
        display(box, 'closed');
      });
    };
    fill(thingArr, box.children, packed, {
      paired: true,
      home: 'start',
      glide: 0.1,
      back: 'never',
      miss: nothing,
      within: inArea,
    });
  }
}
