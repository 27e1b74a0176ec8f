import { decoy, display, drag, dragDecoy, level, Node, onto, right, tap } from '../../level/words.ts';

/** The set is not broken, it is only switched off. With the dinosaur's cassette there is more to see. */
export class LevelSorrel7_11 extends level({
  bed: Node,
  tv: Node,
  boot: Node,
  screen: Node,
  door: Node,
  card: Node,
  girl: Node,
  boy: Node,
  head: Node,
}) {
  openTouch() {
    const { tv, screen, card, girl, boy, head } = this;
    decoy(this.door, tv, this.bed);
    dragDecoy(girl, boy);
    let hasFilm = false;
    drag(card, onto(tv), () => {
      card.active = false;
      hasFilm = true;
    });
    tap(this.boot, () => {
      screen.active = true;
      head.active = hasFilm;
      if (hasFilm) display(screen, 'screen2');
      display(girl, hasFilm ? 'girl2' : 'girl3');
      display(boy, 'boy2');
      right(tv);
    });
  }
}
