import { drag, tap } from '../../engine/testing/play.ts';
import { count, write } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

const share = [1, 2, 3, 4].map(index => drag(`cake${index}`, `boy${index}`));

solve({
  LevelPell1_6: { wrong: tap('lemon'), win: tap('answer') },
  LevelPell1_17: { wrong: tap('man1'), win: tap('hand1') },
  // It begins with 4, so eight taps make 12.
  LevelPell1_18: { wrong: count(4), win: count(8) },
  LevelPell1_19: {
    win: [...share, drag('cake5', 'mom')],
    or: [...share, drag('cake5', 'boy1'), drag('cake5', 'mom')],
  },
  LevelPell1_22: { wrong: write('龙蜂橙象'), win: write('龙凤呈祥') },
});

// Hers may come first, just below her name, or at last, and too high.
solve({ LevelPell1_19: { win: [drag('cake5', [-261, 455]), ...share], or: [...share, drag('cake5', [-261, 600])] } });
