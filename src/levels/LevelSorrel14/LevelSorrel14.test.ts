import { drag, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelSorrel14_10: { wrong: tap('axe'), win: drag('cloud1', 'cloud2') },
  LevelSorrel14_16: { wrong: tap('hook1'), win: [drag('hook3', [60, -40]), tap('hook3')] },
  LevelSorrel14_18: { wrong: tap([96, -180]), win: drag('brand1', [60, 0]) },
  LevelSorrel14_19: { wrong: tap('wardrobe1'), win: drag('wardrobe2', [150, 0]) },
  LevelSorrel14_20: {
    wrong: tap('cat'),
    win: [drag('cat', [60, -250]), drag('mouse3', [-60, -300]), drag('mouse1', [0, -250]), drag('mouse2', [20, -250])],
  },
  LevelSorrel14_21: { win: [wait(5.2), tap('btn2')] },
  LevelSorrel14_24: { wrong: drag('bomb', 'refrigerator'), win: drag('title1', 'refrigerator/node') },
});

// On the way there the ace is pushed behind the other card, and the other door pulled aside.
solve({
  LevelSorrel14_18: { win: [drag([96, -180], [-90, 0]), wait(0.8), drag('brand1', [60, 0])] },
  LevelSorrel14_19: { costly: 'silently', win: [drag('wardrobe1', [-100, 0]), drag('wardrobe2', [150, 0])] },
});
