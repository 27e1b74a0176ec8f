import { display, drag, dragDecoy, level, Node, onto, right } from '../../level/words.ts';

/** Two of them bring presents. What he needs is what the third one is too hot for. */
export class LevelPell8_107 extends level({
  scarf_1: Node,
  boy_body: Node,
  boy_head: Node,
  scarf_2: Node,
  envelope: Node,
  game: Node,
  girl_2: Node,
  girl_4: Node,
  shivers: Node,
}) {
  openTouch() {
    const { scarf_1, scarf_2, boy_body, boy_head } = this;
    dragDecoy(this.envelope, this.game);
    drag(scarf_2, onto(boy_body, boy_head), event => {
      scarf_1.active = true;
      scarf_2.active = false;
      this.shivers.active = false;
      display(boy_head, 'warm');
      display(this.girl_4, 'girl_1');
      display(this.girl_2, 'relieved');
      right(event, 1.55);
    });
  }
}
