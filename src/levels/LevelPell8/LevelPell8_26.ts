import { moveTo, scaleTo, together } from '../../engine/actions.ts';
import {
  decoy,
  display,
  drag,
  level,
  listen,
  Node,
  overlap,
  progress,
  right,
  whilePlaying,
} from '../../level/words.ts';

/** Princes come for princesses who sleep: so she needs the apple of the fairy tale, and somebody has to prepare it. */
export class LevelPell8_26 extends level({
  duck: Node,
  role: Node,
  poisonous: Node,
  ring: Node,
  apple: Node,
  prince: Node,
}) {
  openTouch() {
    const { role, poisonous, apple, prince } = this;
    // Pulling at him doesn't bring him any faster.
    decoy(prince);
    const dip = whilePlaying(event => {
      if (!poisonous.active || !overlap(apple, poisonous)) return;
      poisonous.active = false;
      display(apple, 'apple_2');
      progress(event);
    });
    for (const thing of [apple, poisonous]) listen(thing, { release: dip });
    // She also falls asleep when she drinks it neat.
    const isFed = () => overlap(role, poisonous.active ? poisonous : apple);
    drag([this.duck, poisonous, this.ring, apple], isFed, event => {
      apple.active = poisonous.active = false;
      display(role, 'role_2');
      display(prince, 'prince_2');
      prince.run(together(moveTo(1, role.x, role.y), scaleTo(1, 1)));
      right(event, 2);
    });
  }
}
