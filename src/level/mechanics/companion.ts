import { callEgg } from '../../core/eggs.ts';
import { theLevel } from './acts.ts';

/** Something secret was done: a companion comes along, if one hides behind it and was not won yet. */
export function findCompanion(egg: string) {
  const levelComp = theLevel();
  const hides = callEgg(egg, 'isStateOpen', { levelComp, levelIndex: levelComp.levelIndex });
  if (hides && !callEgg(egg, 'isGotEasterEggWife')) callEgg(egg, 'wiveEasterEggWife');
}
