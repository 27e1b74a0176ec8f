/** What levels are made of, in the words of their scripts. */
export { Node } from '../../engine/node.ts';
export { level } from '../Level.ts';
export * from '../mechanics/acts.ts';
export * from '../mechanics/alarm.ts';
export * from '../mechanics/boxes.ts';
export * from '../mechanics/burst.ts';
export * from '../mechanics/display.ts';
export * from '../mechanics/drag.ts';
export * from '../mechanics/fingers.ts';
export * from '../mechanics/hold.ts';
export * from '../mechanics/home.ts';
export * from '../mechanics/motion.ts';
export * from '../mechanics/rub.ts';
export * from '../mechanics/tap.ts';
export * from '../mechanics/together.ts';
export * from '../mechanics/turn.ts';
export * from '../mechanics/twoFingers.ts';
export * from '../mechanics/ways.ts';
