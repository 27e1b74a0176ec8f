import { Label } from '../../engine/label.ts';
import { display, isOn, level, listen, Node, right, type TouchEvent, tap, unlisten, wrong } from '../../level/words.ts';

/** Each face has its like in the box, but one: that is the girl's own. */
export class LevelPell5_158 extends level({ box: Node, role: Node, time: Label }) {
  private currentItem?: Node;
  private count = 5;

  openTouch() {
    for (const { children } of this.box.children) {
      tap(children, event => this.pick(event, event.current));
      for (const face of children) listen(face, { release: event => this.joinTo(face, event) });
    }
    this.every(1, this.tick);
  }

  private tick = () => {
    const left = Number(this.time.text) - 1;
    this.time.text = `${left}`;
    if (left) return;
    this.cancel(this.tick);
    this.hasMoreOpportunitiesPlay = false;
    this.lose();
  };

  /** A stroke from one to its like pairs them, too; one that ends elsewhere leaves it unchosen. */
  private joinTo(face: Node, event: TouchEvent) {
    if (this.currentItem !== face || event.touch.isTap || isOn(event, face)) return;
    const like = face.parent?.children.find(other => isOn(event, other));
    if (like) return this.pick(event, like);
    this.currentItem = undefined;
    face.scale = 1;
  }

  private pick(event: TouchEvent, item: Node) {
    const { currentItem: first } = this;
    if (!first) {
      this.currentItem = item;
      item.scale = 1.12;
      return;
    }
    this.currentItem = undefined;
    first.scale = 1;
    if (first === item || first.parent !== item.parent) return wrong(event);
    this.match(first);
    this.match(item);
    if (--this.count) return;
    this.cancel(this.tick);
    right(event, 1.5);
  }

  /** Stickers go; the girl stays, and is glad. */
  private match(item: Node) {
    unlisten(item);
    if (item === this.role) display(item, 'matched');
    else item.active = false;
  }
}
