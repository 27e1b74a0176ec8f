import { frame } from '../../engine/testing/play.ts';
import { openLevel } from './openLevel.ts';
import { sees } from './sees.ts';

/** A level with everything around it that a player can open from the beginning. */
export async function openWithPanels(name: string) {
  const level = await openLevel(name);
  for (const shown of ['back', 'showButton-forLevelScene']) await sees(shown);
  while (!level.node.find('LevelTips')) {
    await new Promise(resolve => setTimeout(resolve));
    await frame();
  }
  return level;
}
