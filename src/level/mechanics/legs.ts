import type { Node } from '../../engine/node.ts';
import { whilePlaying } from './acts.ts';
import { between } from './boxes.ts';
import { carrying } from './drag.ts';
import { listen, OneFinger } from './fingers.ts';
import { goHome, settleAt } from './home.ts';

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
  listen(feet, new OneFinger().only({ move: whilePlaying(push), release: whilePlaying(stand) }));
  return stand;
}
