import { display, drag, goTo, level, Node, onto, press, right, wrong } from '../../level/words.ts';

/** A little brother finds it dull on his own stool: there is room on two laps. */
export class LevelSorrel5_227 extends level({
  couple: Node,
  boy: Node,
  chairCheckNode: Node,
  coupleCheckNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { couple, boy, chairCheckNode, coupleCheckNode } = this;
    press(couple, wrong);
    drag(boy, onto(coupleCheckNode, chairCheckNode), (event, seat) => {
      goTo(boy, seat, 0.12);
      display(boy, seat === chairCheckNode ? 'bored' : 'boy2');
      if (seat === chairCheckNode) return wrong(event);
      display(couple, 'couple2');
      right(boy);
    });
  }
}
