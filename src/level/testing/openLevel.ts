import '../../scenery.ts';
import { openScene, stage } from '../../engine/scenes.ts';
import { frame, play, wait } from '../../engine/testing/play.ts';
import { Level } from '../Level.ts';

/** Real time for the level's files, game time for its pictures. */
export async function openLevel(name: string) {
  const opened = new Promise((resolve, reject) => openScene(name, fault => (fault ? reject(fault) : resolve(true))));
  while (!(await Promise.race([opened, new Promise(resolve => setTimeout(resolve))]))) await frame();
  await play(wait(0.2));
  return stage().getBelow(Level)!;
}
