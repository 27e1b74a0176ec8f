import { fadeOut, hide, sequence, show, wait } from '../../engine/actions.ts';
import {
  display,
  exactly,
  goTo,
  level,
  lost,
  Node,
  overlap,
  progress,
  right,
  wield,
  wrong,
} from '../../level/words.ts';

/** Everybody is hungry, and everybody is somebody's dinner. The cat eats last, or somebody else has had nothing. */
export class LevelPell8_66 extends level({ cat: Node, mouse: Node, ball: Node, leaf: Node, puff: Node }) {
  openTouch() {
    const { cat, mouse, ball, leaf, puff } = this;
    const chain = [cat, mouse, ball, leaf];
    const eat = (eater: Node, food: Node) => {
      food.active = false;
      display(eater, `${eater.name}_2`);
      goTo(puff, food, 0);
      puff.opacity = 255;
      puff.run(sequence(show(), wait(0.3), fadeOut(0.3), hide()));
    };
    const meet = (eater: Node, food: Node) =>
      eater?.active && food?.active && overlap(eater.children[0], food.children[0]);
    wield(
      chain,
      event => {
        const place = chain.indexOf(event.current);
        for (const [eater, food] of [chain.slice(place, place + 2), chain.slice(place - 1, place + 1)]) {
          const isTooSoon = eater === cat && chain.filter(animal => animal.active).length > 2;
          if (!(isTooSoon ? exactly(meet) : meet)(eater, food)) continue;
          eat(eater, food);
          progress(event);
          if (eater === cat) return isTooSoon ? lost(event) : right(event);
        }
      },
      { miss: event => event.current.active && wrong(event) },
    );
  }
}
