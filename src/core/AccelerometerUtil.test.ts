/*
 * Sends a reading through the motion engine on two kinds of host and checks what AccelerometerUtil
 * announces: the same values, and once.
 */
import { afterEach, expect, test } from 'vitest';
import { events } from '../engine/events.ts';
import { deliverMotion, feedMotion } from '../engine/motion.ts';
import { useHost } from '../host/host.ts';
import { quietHost } from '../host/quiet.ts';
import { AccelerometerUtil } from './AccelerometerUtil.ts';

// The notice board outlives a test, so the listener must come off it.
afterEach(AccelerometerUtil.disabled);

test.each(['bytedance', 'oppo'] as const)('on %s a phone on its face reads the same, once each time', kind => {
  useHost(quietHost({ kind }));
  const heard: unknown[] = [];
  events.on('AccelerometerUtilEventUpdate', reading => heard.push(reading));
  const faceDown = { x: 0.5, y: 0.25, z: -1 };
  const read = () => {
    feedMotion(faceDown);
    deliverMotion();
  };
  AccelerometerUtil.enabled();
  AccelerometerUtil.disabled();
  // This reading falls into the time when the sensor is off, and must not be heard.
  read();
  AccelerometerUtil.enabled();
  // Enabling twice must not announce a reading twice; enabled() takes the old listener off first.
  AccelerometerUtil.enabled();
  read();
  expect(heard).toEqual([faceDown]);
});
