import { arrive } from '../../engine/arrivals.ts';
import { isCovered, overTheGame } from '../../engine/frame.ts';
import type { Host } from '../host.ts';
import { keepAll } from './storage.ts';

/** Until the new page is there, the player gets nowhere in the old one, and nothing else that is missing asks for it again. */
function begin(place: string) {
  if (isCovered()) return;
  beginAnew(place);
  void overTheGame(new Promise(() => {}));
}

export const freshStart: Host['freshStart'] = (answer, peace) => {
  const tell = (can: boolean) => arrive(() => answer(can ? begin : undefined));
  const isSafe = keepAll();
  // Where something would be lost, the page can't begin anew. But the next visit has the new one.
  const canBegin = canBeginAnew(isSafe ? peace : 0);
  if (isSafe) canBegin.then(tell);
  else tell(false);
};

/** Where the game was when the page began anew by itself. It is told once. */
export function lastPlace() {
  const { place = '' } = memory;
  memory.place = '';
  return place;
}
