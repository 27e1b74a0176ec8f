import { moveTo } from '../../engine/actions.ts';
import { between, decoy, display, drag, level, Node, once, onto, pan, right, tap, vanish } from '../../level/words.ts';

/** Candles glow only when the lamp is off, and the flowers stand round the corner. */
export class LevelSorrel5_232 extends level({
  boy: Node,
  flower: Node,
  girl: Node,
  room: Node,
  mainLayer: Node,
  boyCheckNode: Node,
  btCheckNode: Node,
  table: Node,
}) {
  openTouch() {
    const { boy, flower, girl, room, mainLayer } = this;
    let due = 2;
    const add = () => {
      if (--due) return;
      display(girl, 'girl2');
      mainLayer.run(moveTo(0.4, 0, 0));
      right(girl);
    };
    decoy(girl, boy);
    pan(mainLayer, { within: between({ xMin: -340, xMax: 0 }) });
    tap(
      this.btCheckNode,
      once(() => {
        display(room, 'room2');
        add();
      }),
    );
    // Wherever they are put, he gives them to her.
    drag(flower, onto(this.boyCheckNode, this.table, girl), () => {
      vanish(flower);
      display(boy, 'boy2');
      add();
    });
  }
}
