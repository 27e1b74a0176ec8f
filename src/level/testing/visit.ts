import { vi } from 'vitest';
import { AudioManager } from '../../core/AudioManager.ts';
import { attachScript } from '../../engine/bind.ts';
import type { Point } from '../../engine/geometry.ts';
import { node, type Plan } from '../../engine/plan.ts';
import { openScene, prefabs, scenes } from '../../engine/scenes.ts';
import { frame, pause } from '../../engine/testing/play.ts';
import type { Level } from '../Level.ts';

/** Opens a level made of these nodes. `told` gives in a few words what the player has heard and seen since it was last asked. */
export async function visit<L extends Level>(Script: new () => L, ...children: Plan[]) {
  const level = Object.assign(new Script(), { levelName: 'Try' });
  const marks: Point[] = [];
  let words: string[] = [];
  const tell = (word: string) => void words.push(word);
  const mark = (word: string) => (place: Point) => {
    marks.push({ x: Math.round(place.x), y: Math.round(place.y) });
    tell(word);
  };
  vi.spyOn(AudioManager.Instance, 'playEffectWX').mockImplementation(path => {
    if (path === AudioManager.AudioName.click) tell('click');
  });
  const { win, lose } = level;
  const telling: Partial<Level> = {
    showRightSprite: mark('tick'),
    showErrorSprite: mark('puzzled'),
    win(delay) {
      tell(delay ? `win(${delay})` : 'win');
      win.call(level, delay);
    },
    lose(...how) {
      tell('lose');
      lose.apply(level, how);
    },
  };
  Object.assign(level, telling);
  // The level stands alone, without the panels around it.
  prefabs.fetch = () => new Promise(() => {});
  scenes.put('Try', () => {
    const canvas = node('Canvas', { size: [640, 1136] }, ...children)({});
    attachScript(canvas, level);
    return canvas;
  });
  pause();
  openScene('Try');
  await frame();
  const told = () => {
    const said = words.join(' ');
    words = [];
    return said;
  };
  return { level, tell, told, marks };
}
