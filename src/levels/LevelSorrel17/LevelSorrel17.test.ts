import { drag, inTurn, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

const press = (...keys: string[]) => inTurn(...keys.map(key => tap(key)));
const times = (count: number, key: string) => press(...Array<string>(count).fill(key));

solve({
  LevelSorrel17_6: { wrong: press('add', 'add', 'ok'), win: press('clear', 'ok') },
  LevelSorrel17_7: { wrong: tap('cover'), win: [drag('cover', [-120, 90]), tap('rightEgg')] },
  LevelSorrel17_14: { wrong: [times(9, 'add'), tap('ok')], win: [tap('clear'), times(5, 'add'), tap('ok')] },
  LevelSorrel17_24: { wrong: tap('D'), win: tap('C') },
  LevelSorrel17_30: { wrong: tap('airplane'), win: tap('baby') },
  LevelSorrel17_31: { wrong: drag('meat', [-20, 20]), win: drag('meat', 'fire') },
  LevelSorrel17_36: { wrong: press('add', 'add', 'ok'), win: press('clear', 'add', 'ok') },
  LevelSorrel17_38: { wrong: tap('pumkin'), win: tap('cabbage') },
  LevelSorrel17_42: { wrong: tap('door'), win: drag('key', 'lock') },
  LevelSorrel17_47: { wrong: press('add', 'add', 'ok'), win: [tap('clear'), times(4, 'add'), tap('ok')] },
  LevelSorrel17_50: { wrong: tap('paper'), win: tap('sticker') },
  LevelSorrel17_81: { wrong: drag('cheese', 'germ'), win: [drag('germ', [275, 0]), tap('sandwich')] },
  LevelSorrel17_90: { wrong: tap('pic2'), win: tap('pic4') },
  LevelSorrel17_109: { wrong: drag([0, -20], [0, 100]), win: drag('ground', [0, -280]) },
  LevelSorrel17_113: { wrong: tap('mouse'), win: drag('snowman', 'hole2_1') },
  LevelSorrel17_114: {
    wrong: [drag('fish', 'fire'), wait(5)],
    win: [drag('fish', 'fire'), wait(2.5), drag('fish', 'cat')],
  },
  LevelSorrel17_116: { wrong: drag('umbrella', [-20, -20]), win: drag('umbrella', 'man') },
  LevelSorrel17_125: { wrong: drag('mushroom', 'boy'), win: drag('mushroom', 'mouse') },
  LevelSorrel17_132: {
    wrong: [times(7, 'add'), tap('ok')],
    win: [drag('teeth', [190, 150]), press('clear', 'add', 'add', 'ok')],
  },
  LevelSorrel17_322: { wrong: tap('ok'), win: tap('circle') },
});
