import type { Node } from '../../engine/node.ts';
import { type Act, whilePlaying } from './acts.ts';
import { between } from './boxes.ts';
import { carrying } from './drag.ts';
import { listen, OneFinger } from './fingers.ts';
import { goHome, settleAt } from './home.ts';
import { went } from './ways.ts';

/**
 * By the feet a finger pushes somebody's legs up into the body, so far at most. However short they are, the feet stay
 * on the ground: what this gives sees to it when the legs were changed in another way.
 */
export function pushUp(person: Node, legs: Node, feet: Node, most: number) {
  const { x, y } = person;
  const { y: long } = legs;
  const stand = () => {
    settleAt(person, { x, y: y + long - legs.y });
    goHome(person);
  };
  const push = carrying([legs], { along: 'y', within: between({ yMin: long, yMax: long + most }) });
  // With the legs in, a finger that goes aside has taken the person by the feet.
  let isShort = false;
  let leads = false;
  const start = () => {
    isShort = legs.y - long > 0.9 * most;
    leads = false;
  };
  const unlessLeading = (act: Act) =>
    whilePlaying(event => {
      leads ||= isShort && Math.abs(went(event, 'left')) > Math.abs(went(event, 'up'));
      if (leads) return;
      event.stop();
      act(event);
    });
  const letGo = () => {
    // Nobody sees how much is enough: who has pushed them more than half way in has meant all of it.
    if (legs.y - long > most / 2) legs.y = long + most;
    stand();
  };
  const reactions = { start, move: unlessLeading(push), release: unlessLeading(letGo) };
  listen(feet, new OneFinger().only(reactions), { shared: true });
  return stand;
}
