import { expect, vi } from 'vitest';
import { frame } from '../../engine/testing/play.ts';
import { openLevel } from './openLevel.ts';

/** A level with everything around it that a player can tap from the beginning. */
export async function openWithPanels(name: string) {
  const level = await openLevel(name);
  await vi.waitFor(async () => {
    await frame();
    for (const panel of ['LevelTopBar', 'LevelTips', 'LevelTipsCards']) expect(level.node.find(panel)).toBeDefined();
  });
  await frame();
  return level;
}
