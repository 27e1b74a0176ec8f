import { sees, until } from '../../engine/testing/waiting.ts';
import { openLevel } from './openLevel.ts';

/** A level with everything around it that a player can open from the beginning. */
export async function openWithPanels(name: string) {
  const level = await openLevel(name);
  for (const shown of ['back', 'showButton-forLevelScene']) await sees(shown);
  await until(() => level.node.find('LevelTips'));
  return level;
}
