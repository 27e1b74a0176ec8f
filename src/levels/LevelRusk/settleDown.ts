import type { Reading } from '../../engine/motion.ts';
import { Alarm, theLevel, vibrate } from '../../level/words.ts';

/** It may sway meanwhile: what counts is how the phone lies a second after it first lay so. */
export function settleDown(lies: (reading: Reading) => boolean, done: () => void, begun = () => {}) {
  const level = theLevel();
  const check = new Alarm();
  let latest: Reading;
  const judge = () => {
    if (level.gameOver || !lies(latest)) return;
    level.setAccelerometerEnabled(false);
    vibrate();
    done();
  };
  level.onAccelerometerChange = reading => {
    latest = { ...reading };
    if (level.gameOver || check.pending || !lies(reading)) return;
    check.set(1, judge);
    begun();
  };
  level.setAccelerometerEnabled(true);
}
