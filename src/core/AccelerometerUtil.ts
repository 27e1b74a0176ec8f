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

  /** Hosts of the WeChat form count z the other way round. */
  onChange({ x, y, z }: Reading) {
    events.emit(AccelerometerUtil.EventUpdate, { x, y, z: isWeChatForm() ? -z : z });
  },
};
