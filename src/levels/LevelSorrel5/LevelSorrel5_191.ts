import {
  decoy,
  display,
  drag,
  inArea,
  isHidden,
  level,
  Node,
  onto,
  press,
  pull,
  right,
  wrong,
} from '../../level/words.ts';

/** Two fish have dolled themselves up, but the mermaid waits behind the curtain. Who that is, only her face can tell. */
export class LevelSorrel5_191 extends level({
  girl: Node,
  headCheckNode: Node,
  curtain: Node,
  fish1: Node,
  fish2: Node,
}) {
  openTouch() {
    const { girl, headCheckNode, curtain, fish1, fish2 } = this;
    decoy(fish1);
    // One finger alone can't lift it.
    pull(curtain, { fingers: 2, within: inArea });
    press(curtain, wrong);
    press(girl, event => {
      if (isHidden(headCheckNode, curtain)) return wrong(event);
      display(girl, 'greeting');
      right(girl);
    });
    drag(
      fish2,
      onto(fish1),
      () => {
        fish2.active = false;
        display(fish1, 'fishOther');
      },
      { within: inArea, back: 'never' },
    );
  }
}
