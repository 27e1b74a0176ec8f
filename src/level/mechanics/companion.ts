import { callEgg } from '../../core/eggs.ts';
import { theLevel } from './acts.ts';

/** Whether somebody hides here behind this secret who was not won yet. */
export function hidesCompanion(egg: string) {
  const levelComp = theLevel();
  const hides = callEgg(egg, 'isStateOpen', { levelComp, levelIndex: levelComp.levelIndex });
  return !!hides && !callEgg(egg, 'isGotEasterEggWife');
}

/** Something secret was done: a companion comes along, if one hides behind it. `options` hear what becomes of her. */
export function findCompanion(egg: string, options?: { onReceived?(): void; onClose?(): void }) {
  if (hidesCompanion(egg)) callEgg(egg, 'wiveEasterEggWife', options);
}
