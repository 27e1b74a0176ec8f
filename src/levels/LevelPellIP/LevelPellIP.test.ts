import { drag, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPellIP1_6: { wrong: drag('lid', 'wolf'), win: tap('sheep') },
  LevelPellIP1_7: { wrong: tap('gun'), win: [drag('stone', [0, 230]), tap('lid')] },
  LevelPellIP1_8: { wrong: tap('sheep_2'), win: [drag([0, 250], [-300, 0]), tap('sheep')] },
  LevelPellIP1_9: { wrong: tap('fish_2'), win: [drag('wolf', [0, -190]), tap('fish')] },
  LevelPellIP1_10: { wrong: drag('lid', 'wolf_1'), win: [drag([0, 250], [-330, 0]), drag('lid', 'wolf_3')] },
  LevelPellIP2_6: { wrong: drag('lid', 'wolf'), win: tap('sheep'), or: drag('wolf', 'sheep') },
  LevelPellIP2_7: { wrong: tap('gun'), win: [drag('stone', [0, 250]), tap('lid')] },
  LevelPellIP2_8: { wrong: tap('sheep_2'), win: [drag([0, 250], [-300, 0]), tap('sheep')] },
  LevelPellIP2_9: {
    wrong: tap('fish_2'),
    win: [drag('wolf', [0, 190]), tap('fish')],
    or: [drag('wolf', [-150, 0]), tap('fish')],
  },
  LevelPellIP2_10: {
    wrong: tap('wolf_2'),
    win: [drag('lid', 'wolf_1'), wait(0.2), drag('lid', 'wolf_2'), drag([0, 250], [-330, 0]), drag('lid', 'wolf_3')],
  },
});
