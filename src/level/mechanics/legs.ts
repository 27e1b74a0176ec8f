import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { almost, almostTap } from '../Springs.ts';
import { type Act, whilePlaying } from './acts.ts';
import { between } from './boxes.ts';
import { carrying } from './drag.ts';
import { listen, OneFinger } from './fingers.ts';
import { goHome, settleAt } from './home.ts';
import { went } from './ways.ts';

/**
 * By the feet a finger pushes somebody's legs up into the body, so far at most; however short they are, the feet stay on
 * the ground. What this gives is for his own `drag`: pressed down from above he draws them in as well, and touched in
 * another way they stir, for he is the one, only his legs are too long.
 */
export function pushUp(person: Node, legs: Node, feet: Node, most: number) {
  const { x, y } = person;
  const { y: long } = legs;
  const stand = () => {
    settleAt(person, { x, y: y + long - legs.y });
    goHome(person);
  };
  const pushIn = () => {
    legs.y = long + most;
    stand();
  };
  const push = carrying([legs], { along: 'y', within: between({ yMin: long, yMax: long + most }) });
  const areIn = () => legs.y - long > 0.9 * most;
  const aside = (event: TouchEvent) => Math.abs(went(event, 'left'));
  // With the legs in, a finger that goes aside has taken the person by the feet.
  let wereIn = false;
  let leads = false;
  const start = () => {
    wereIn = areIn();
    leads = false;
  };
  const unlessLeading = (act: Act) =>
    whilePlaying(event => {
      leads ||= wereIn && areIn() && aside(event) > Math.abs(went(event, 'up'));
      if (!leads) act(event);
    });
  // Nobody sees how much is enough: who has pushed them more than half way in has meant all of it.
  const letGo = () => (legs.y - long > most / 2 ? pushIn() : stand());
  const reactions = { start, move: unlessLeading(push), release: unlessLeading(letGo) };
  listen(feet, new OneFinger().only(reactions), { shared: true });
  // However many fingers are on them, he himself hears of none until one leads him.
  const keep: Act = event => leads || event.stop();
  listen(feet, { move: keep, release: keep }, { shared: true });
  const miss: Act = event => (went(event, 'down') > Math.max(most / 2, aside(event)) ? pushIn() : almost(legs)(event));
  return { tap: almostTap(legs), miss };
}
