import { step } from '../frame.ts';
import { node, type Plan } from '../plan.ts';
import { openScene, scenes, stage } from '../scenes.ts';
import { pause } from './play.ts';

/** Makes these nodes the running scene and gives what finds them by name. */
export function openWith(...plans: Plan[]) {
  scenes.put('test', () => node('canvas', { size: [640, 1136] }, ...plans)({}));
  pause();
  openScene('test');
  return (name: string) => stage().named(name)!;
}

/** Winds the engine's clock by so many frames. */
export function frames(count: number) {
  for (; count > 0; count--) step();
}
