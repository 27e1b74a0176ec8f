import { moveBy } from '../../engine/actions.ts';
import { display, drag, level, Node, right, touching } from '../../level/words.ts';

/** A rocket flies by its fire, whatever else lies about on the beach. */
export class LevelPell6_42 extends level({
  rocket: Node,
  wings: Node,
  bomb: Node,
  fire: Node,
  lighter: Node,
  ufo: Node,
}) {
  openTouch() {
    const { rocket, fire } = this;
    drag([this.wings, this.bomb, fire, this.lighter, this.ufo], touching(rocket, fire), event => {
      fire.moveTo(-5, 100);
      fire.rotation = 180;
      display(rocket, 'flying');
      for (const thing of [rocket, fire]) thing.run(moveBy(1, 0, 500));
      right(event, 2);
    });
  }
}
