import {
  almostTap,
  between,
  display,
  drag,
  level,
  Node,
  overlap,
  pan,
  press,
  right,
  scaled,
  vanish,
  wrong,
} from '../../level/words.ts';
import { flare } from './flare.ts';

/** At the far end of the cord lies what a ghost can't stand: a party. */
export class LevelIP2_24 extends level({
  bomb: Node,
  explosion: Node,
  girl: Node,
  ghost: Node,
  mainLayer: Node,
}) {
  openTouch() {
    const { bomb, explosion, girl, ghost, mainLayer } = this;
    pan(mainLayer, { within: between({ xMin: -200, xMax: 160 }) });

    const besideHer = girl.x - (girl.width + ghost.width) / 2;
    press([girl, ghost], event => {
      display(girl, 'girl2');
      if (ghost.x + 10 <= besideHer) ghost.x += 10;
      wrong(event);
    });

    const celebrate = () => {
      bomb.active = false;
      display(ghost, 'ghost2');
      explosion.x = ghost.x;
      explosion.run(flare);
      this.after(1.3, () => {
        vanish(ghost);
        display(girl, 'girl3');
      });
      right(girl, 2);
    };
    drag(bomb, () => overlap(bomb, scaled(ghost.worldBox, 0.8, 0.6)), celebrate, { tap: almostTap(bomb) });
  }
}
