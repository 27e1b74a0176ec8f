import { events } from '../engine/events.ts';
import { listenToMotion, type Reading } from '../engine/motion.ts';
import type { Host } from './host.ts';

let hear: (reading: Reading) => void = () => {};

/** The engine's readings with z turned round, as hosts of this form give them. */
export const accelerometer: Host['accelerometer'] = {
  start(listener) {
    accelerometer.stop();
    hear = ({ x, y, z }) => listener({ x, y, z: -z });
    events.on('deviceMotion', hear);
    listenToMotion(true);
  },
  stop() {
    events.off('deviceMotion', hear);
    listenToMotion(false);
  },
};
