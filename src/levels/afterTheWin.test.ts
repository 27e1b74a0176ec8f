import { expect, test } from 'vitest';
import { nodeAt } from '../engine/scenes.ts';
import { Sprite } from '../engine/sprite.ts';
import { keepIn, memoryStore } from '../engine/store.ts';
import { atOnce, drag, inTurn, type Move, play, tap, wait } from '../engine/testing/play.ts';
import { openLevel } from '../level/testing/openLevel.ts';
import { settled } from '../level/testing/settled.ts';

const late = (move: Move) => inTurn(wait(0.05), move);

/** How it is won, what a second finger does meanwhile, and whom that leaves as they were. */
const endings: [level: string, before: Move, win: Move, second: Move, whom: string][] = [
  ['LevelIP2_21', wait(0.1), drag('balloon', [-340, -150], 0.5), late(tap('boyLayer/car')), 'girl'],
  ['LevelPell8_5', wait(0.1), drag('tortoiseP/head', [112, 0], 0.5), late(tap('btn')), 'rabbit'],
  ['LevelSorrel13_44', drag('streamer', [0, -130]), tap('boy2'), late(tap('boy2')), 'boy2'],
  ['LevelSorrel17_42', wait(0.1), drag('key', 'lock'), drag('key', [20, 0], 0.5), 'door'],
  ['LevelSorrel17_57', wait(0.1), tap('btLeft'), late(tap('btLeft')), 'bus'],
  ['LevelSorrel17_97', wait(0.1), drag('smile', 'checkNode'), drag('smile', [20, 0], 0.5), 'face'],
];

test.each(endings)('%s ends the same under two fingers', async (name, before, win, second, whom) => {
  const endAfter = async (move: Move) => {
    keepIn(memoryStore(settled));
    await openLevel(name);
    await play(before, move, wait(3));
    const node = nodeAt(whom)!;
    return [...[node.x, node.y, node.rotation].map(Math.round), node.get(Sprite)?.picture];
  };
  expect(await endAfter(atOnce(win, second))).toEqual(await endAfter(win));
});
