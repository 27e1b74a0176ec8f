import { feedMotion, type Reading } from '../motion.ts';
import { isHeld } from './keys.ts';

const UPRIGHT: Reading = { x: 0, y: -1, z: 0 };
const GRAVITY = 9.81;

/** Where things fall: an arrow key tilts the phone to its side or on its head, F lays it on its face. */
function tiltByKeys(): Reading {
  if (isHeld('KeyF')) return { x: 0, y: 0, z: -1 };
  if (isHeld('ArrowUp')) return { x: 0, y: 1, z: 0 };
  if (isHeld('ArrowLeft')) return { x: -1, y: 0, z: 0 };
  if (isHeld('ArrowRight')) return { x: 1, y: 0, z: 0 };
  return UPRIGHT;
}

/** A phone in the hand: it takes some readings to turn, and trembles while the space bar shakes it. */
function handWithKeys() {
  let held = UPRIGHT;
  let side = 1.5;
  return (): Reading | undefined => {
    const wanted = tiltByKeys();
    const part = (axis: keyof Reading) => {
      const way = wanted[axis] - held[axis];
      return Math.abs(way) < 0.05 ? wanted[axis] : held[axis] + way / 2;
    };
    const before = held;
    held = { x: part('x'), y: part('y'), z: part('z') };
    if (isHeld('Space')) return { ...held, x: held.x + (side = -side) };
    const rests = wanted === UPRIGHT && before.y === UPRIGHT.y;
    return rests ? undefined : held;
  };
}

/** Safari tells where things fall, all others which way the phone is pushed. */
const sense = navigator.vendor.startsWith('Apple') ? 1 : -1;

/**
 * iPhones ask the player, and only during a touch. In a puzzle the question would come too late for its first tilt, and
 * tell the answer: so it comes once, with the first touch of a visit.
 */
function askPermission() {
  // On an address without encryption there is no sensor.
  const sensor = globalThis.DeviceMotionEvent as unknown as { requestPermission?(): Promise<string> } | undefined;
  if (!sensor?.requestPermission) return;
  const tell = (answer: string) => console.log(`[motion] the player's answer: ${answer}`);
  // A touch that moved does not count as one: then the next one asks.
  const ask = () => sensor.requestPermission!().then(tell, wait);
  const wait = () => addEventListener('touchend', ask, { once: true });
  wait();
}

/** Ten readings a second while the game wants them: the keys' while they move the phone, or else the device's own. */
export function motionSense(wake: () => void) {
  let sensed: Reading | undefined;
  let beat: ReturnType<typeof setInterval> | undefined;

  const listen = ({ accelerationIncludingGravity: pull }: DeviceMotionEvent) => {
    if (pull?.x == null || pull.y == null || pull.z == null) return;
    const unit = sense / GRAVITY;
    sensed = { x: pull.x * unit, y: pull.y * unit, z: -pull.z * unit };
  };

  askPermission();
  return (on: boolean) => {
    clearInterval(beat);
    removeEventListener('devicemotion', listen);
    if (!on) return;
    // How the phone lay when it was last asked is long past.
    sensed = undefined;
    const askHand = handWithKeys();
    addEventListener('devicemotion', listen);
    beat = setInterval(() => {
      const reading = askHand() ?? sensed;
      if (!reading) return;
      feedMotion(reading);
      wake();
    }, 100);
  };
}
