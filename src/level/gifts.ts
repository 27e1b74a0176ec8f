import { levelCountOf } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { storedNumber } from '../core/storedValue.ts';
import type { Level } from './Level.ts';
import { offerPanel } from './panels/addPanel.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;

/** Levels that have made their offer since the game was opened. */
const startGift3ShowedLevels = new Set<number>();

/** The next level with a flying gift; 0 before the first is planned. */
const flyGift = storedNumber('FlyGiftNextShow', 0, { most: levelCountOf(1) });
const soon = () => 4 + Math.floor(4 * Math.random());

/** It comes every four to seven levels, or at the first one that the player reaches after that. */
function isFlyGiftDue(level: number) {
  const planned = flyGift.get();
  const isDue = planned > 0 && level >= planned;
  if (isDue || !planned) flyGift.set((isDue ? level : memory.getLastLevel()) + soon());
  return isDue;
}

/** For those who come so far for the first time, each once. */
const presents = [
  { path: 'common/StartGift/StartGift', from: 5, wasTaken: memory.isStartGiftShowed },
  { path: 'common/StartGift2/StartGift2', from: 13, wasTaken: memory.isStartGift2Showed },
] as const;

/** What chapter 1 offers when a level begins. */
export function offerGifts(level: Level) {
  const { levelIndex, startGiftNodeLocalZOrder: depth } = level;
  const { startGift3VideoAD: gift3, startGift8VideoAD: gift8 } = online;
  const failed = (gift: string) => (fault?: Error) => console.error(`显示${gift}页面 失败`, fault);

  const present =
    levelIndex === memory.getLastLevel() && presents.find(({ from, wasTaken }) => levelIndex >= from && !wasTaken());
  if (present) offerPanel(level, present.path, depth);
  // Behind the present nobody would catch it. The result covers it, as it does all that belongs to the game.
  else if (isFlyGiftDue(levelIndex)) offerPanel(level, 'levels/FlyGift', level.topbarNodeLocalZOrder);

  const offers3 = online.status === Status.OnMarket && gift3.status && gift3.levelsShow.includes(levelIndex);
  if (offers3 && !startGift3ShowedLevels.has(levelIndex))
    offerPanel(
      level,
      'common/StartGift3/StartGift3',
      depth,
      gift => {
        gift.easyClickAd = levelIndex >= gift3.levelStartEasyClickAd;
        startGift3ShowedLevels.add(levelIndex);
      },
      failed('startgift3'),
    );

  if (gift8.levelsShow.includes(levelIndex))
    offerPanel(level, 'common/StartGift8/StartGift8', depth, () => {}, failed('startgift8'));
}
