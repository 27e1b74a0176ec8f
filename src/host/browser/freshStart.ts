import { arrive } from '../../engine/arrivals.ts';
import type { Host } from '../host.ts';
import { keepAll } from './storage.ts';

declare global {
  // The page has these itself: what is missing may be the game.
  function canBeginAnew(peace?: number): Promise<boolean>;
  function beginAnew(place: string): void;
}

export const freshStart: Host['freshStart'] = (answer, peace) => {
  const tell = (can: boolean) => arrive(() => answer(can ? beginAnew : undefined));
  // What the browser hasn't kept would be lost.
  if (keepAll()) canBeginAnew(peace).then(tell, () => tell(false));
  else tell(false);
};

/** Where the game was when the page began anew by itself. It is told once. */
export function lastPlace(): string {
  try {
    const { place = '' } = sessionStorage;
    sessionStorage.removeItem('place');
    return place;
  } catch {
    return '';
  }
}
