import { events } from '../engine/events.ts';
import { listenToMotion, type Reading } from '../engine/motion.ts';
import { host, isWeChatForm } from '../host/host.ts';

/** Tells how the phone lies, in units of gravity, as "AccelerometerUtilEventUpdate" on the game's notice board. */
export const AccelerometerUtil = {
  EventUpdate: 'AccelerometerUtilEventUpdate',

  enabled() {
    AccelerometerUtil.disabled();
    if (isWeChatForm()) return host.accelerometer.start(AccelerometerUtil.onChange);
    events.on('deviceMotion', AccelerometerUtil.onChange);
    listenToMotion(true);
  },

  disabled() {
    if (isWeChatForm()) return host.accelerometer.stop();
    events.off('deviceMotion', AccelerometerUtil.onChange);
    listenToMotion(false);
  },

  /** Tells of every reading until what this gives is called. The sensor stays on for as long as anybody listens. */
  listen(hear: (reading: Reading) => void) {
    const stop = events.on(AccelerometerUtil.EventUpdate, hear);
    AccelerometerUtil.enabled();
    return () => {
      stop();
      if (!events.hears(AccelerometerUtil.EventUpdate)) AccelerometerUtil.disabled();
    };
  },

  /** Hosts of the WeChat form count z the other way round. */
  onChange({ x, y, z }: Reading) {
    events.emit(AccelerometerUtil.EventUpdate, { x, y, z: isWeChatForm() ? -z : z });
  },
};
