import {
  display,
  displayFor,
  drag,
  goTo,
  inTurn,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  wield,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** She won't look up from her phone, whatever he offers her. When he has it, she has to talk to him. */
export class LevelSorrel5_224 extends level({
  boy: Node,
  girl: Node,
  kiss: Node,
  phone: Node,
  thumbs: Node,
  posters: Node,
  bubble: Node,
  boyCheckNode: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { boy, girl, phone, bubble, boyCheckNode } = this;
    press([boy, girl], wrong);
    wield([this.kiss, this.posters], nothing, { miss: inTurn(wrongTap, () => displayFor(1.2, bubble, 'busy')) });
    drag(phone, onto(boyCheckNode), () => {
      goTo(phone, boyCheckNode, 0.1);
      display(phone, 'taken');
      this.thumbs.active = false;
      display(boy, 'boy2');
      display(girl, 'girl2');
      display(bubble, 'chat');
      right(boy);
    });
  }
}
