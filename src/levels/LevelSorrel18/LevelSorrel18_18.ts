import {
  display,
  drag,
  goTo,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  type TouchEvent,
  wield,
  wrong,
} from '../../level/words.ts';

/** Who eats what he thinks of eats what he wants: only of the hamburger there are two. */
export class LevelSorrel18_18 extends level({
  boy: Node,
  mouth: Node,
  bubble: Node,
  hamburger1: Node,
  hamburger2: Node,
  milktea: Node,
  popcorn: Node,
}) {
  openTouch() {
    const { boy, mouth, bubble, hamburger1, hamburger2, milktea, popcorn } = this;
    const lying = new Map<Node, Node>();
    const put = (event: TouchEvent, place: Node) => {
      goTo(event.current, place, 0.1);
      lying.set(event.current, place);
      if (new Set(lying.values()).size < 2) return;
      display(boy, 'glad');
      right(boy);
    };
    const takeBack = (event: TouchEvent) => {
      lying.delete(event.current);
      wrong(event);
    };
    press([boy, bubble], wrong);
    drag([hamburger1, hamburger2], onto(mouth, bubble), put, { miss: takeBack });
    wield([milktea, popcorn], nothing, { miss: wrong });
  }
}
