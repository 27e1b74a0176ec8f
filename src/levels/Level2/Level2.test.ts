import { write } from '../../level/testing/answers.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  Level2_3: { wrong: write('喜欢'), win: write('我好喜欢你') },
});
