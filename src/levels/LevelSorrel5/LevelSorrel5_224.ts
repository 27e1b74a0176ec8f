import { display, drag, dragDecoy, goTo, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** She won't look up from her phone. When he has it, she has to talk to him. */
export class LevelSorrel5_224 extends level({
  boy: Node,
  girl: Node,
  kiss: Node,
  phone: Node,
  posters: Node,
  bubble: Node,
  boyCheckNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { boy, girl, phone } = this;
    press([boy, girl], wrong);
    dragDecoy(this.kiss, this.posters);
    drag(phone, onto(this.boyCheckNode), () => {
      goTo(phone, this.boyCheckNode, 0.1);
      display(boy, 'boy2');
      display(girl, 'girl2');
      display(this.bubble, 'chat');
      right(boy);
    });
  }
}
