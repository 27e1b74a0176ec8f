import { household } from './household.ts';
import { shuffle } from './shuffle.ts';

/** Everybody whom the player has won, in that order. */
export const everybody = () => [
  ...new Set([...household.getWifeInfo().IDArray, ...household.getEasterEggWifeInfo().IDArray]),
];

export const isThere = (wifeId: number) => everybody().includes(wifeId);

/** Two groups of friends: of each draw, one or two come from the second, the others from the first. */
const groupA = [7, 8, 9, 10, 11, 12];
export const groupB = [1, 2, 3, 4, 5, 6];
/** They come when the others have all moved in. */
const late = [13, 17, 18, 19, 23, 27, 37, 38];

/** Who may still be recruited. */
export function candidates() {
  const [a, b, others] = [groupA, groupB, late].map(group => group.filter(id => !isThere(id)));
  return { a, b, others, count: a.length + b.length + others.length };
}

/** Three of them, or as many as there are. */
export function draw() {
  const { a, b, others } = candidates();
  const fromB = shuffle(b).splice(0, 1 + Math.floor(2 * Math.random()));
  const first = [...fromB, ...shuffle(a)].slice(0, 3);
  const rest = [...a, ...b].filter(id => !first.includes(id));
  return shuffle([...first, ...shuffle(rest), ...shuffle(others)].slice(0, 3));
}
