import { decoy, display, drag, goTo, inJest, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** One washroom for all, by turns: whose turn it is, the sign over the door says, and it can be switched. */
export class LevelSorrel7_2 extends level({
  bg: Node,
  boy: Node,
  bubble: Node,
  girl: Node,
  face: Node,
  water: Node,
  glasses: Node,
  horn: Node,
  boyCheckNode: Node,
  girlCheckNode: Node,
}) {
  openTouch() {
    const { bg, boy, bubble, girl, face, water, glasses, horn } = this;
    decoy(bg);
    press(boy, wrong);
    press(girl, event => {
      face.active = water.active = true;
      display(glasses, 'spilt');
      wrong(event);
    });
    drag(horn, inJest(onto(this.boyCheckNode)), () => {
      horn.active = bubble.active = false;
      wrong(boy);
      display(boy, 'boy2');
      goTo(boy, { x: -420, y: boy.y }, 1.3);
    });
    press(this.girlCheckNode, event => {
      face.active = false;
      display(girl, 'girl2');
      display(bg, 'bg2');
      right(event);
    });
  }
}
