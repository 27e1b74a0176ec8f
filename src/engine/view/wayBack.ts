import { arrive } from '../arrivals.ts';
import { leaveCover } from '../frame.ts';
import { openScene, sceneName } from '../scenes.ts';
import { stepBack } from '../wayOut.ts';

/** As many steps as there are from anywhere to the first scene, and some more. */
const STEPS = 6;

/** What the host lays over the game belongs to no scene, but is left like any panel; the game has no frames below it. */
function stepOnce(inGame: () => void) {
  if (!leaveCover()) arrive(inGame);
}

/**
 * The browser's way back and the Escape key lead one step back at a time, and only from the first scene out of the
 * game. Every step is an entry in the page's history. Browsers pass over entries that no touch has led to, so all
 * of them are made ahead, when the player lifts a finger.
 */
export function leadBackTo(home: string) {
  /** Entries of ours that lie behind the player. */
  let behind: number = history.state ?? 0;
  addEventListener(
    'pointerup',
    () => {
      while (behind < STEPS) history.pushState(++behind, '');
    },
    true,
  );

  /** Tells whether there was a step to take. */
  function goBack() {
    if (stepBack()) return true;
    if (sceneName() === home) return false;
    openScene(home);
    return true;
  }

  /** Where no other page lies before the game, the next step back is the browser's own: it closes the game. */
  function leave() {
    const isFirst = history.length <= STEPS + 1;
    const steps = isFirst ? behind : behind + 1;
    // To go nowhere would load the page anew.
    if (steps > 0) history.go(-steps);
  }

  addEventListener('popstate', () => {
    const before = behind;
    behind = history.state ?? 0;
    // The way forward leads nowhere.
    if (behind < before) stepOnce(() => goBack() || leave());
  });
  addEventListener('keydown', ({ key, repeat, target }) => {
    if (key !== 'Escape' || repeat) return;
    if (target instanceof HTMLInputElement) target.blur();
    else stepOnce(goBack);
  });
}
