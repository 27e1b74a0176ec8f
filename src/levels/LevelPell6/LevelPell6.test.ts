import { drag, hold, tap } from '../../engine/testing/play.ts';
import { enter } from '../../level/testing/answers.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell6_7: { wrong: drag('dog', 'moon'), win: drag('moon', 'mouth') },
  LevelPell6_8: { wrong: hold('rightBox', 1.4), win: hold('rightBox', 1.6) },
  LevelPell6_9: { wrong: drag('girl1', 'boy1'), win: drag('mountain2', 'rightCollider') },
  LevelPell6_41: { wrong: drag('wheel3', 'wheel1'), win: drag('wheel1', 'wheel2') },
  LevelPell6_42: { wrong: drag('lighter', 'rocket'), win: drag('fire', 'tail') },
  LevelPell6_43: { wrong: tap('mouse'), win: tap('dinosaur') },
  LevelPell6_44: { wrong: enter('8'), win: enter('13') },
  LevelPell6_45: { wrong: drag('fire', 'boots'), win: drag('fire', 'text2') },
  LevelPell6_46: { wrong: drag('flower', 'sun'), win: drag('clouds', [-260, 0]) },
  LevelPell6_52: { wrong: drag('scissors', 'pot'), win: tap('on') },
  LevelPell6_66: { wrong: tap('equation'), win: tap('title_1') },
  LevelPell6_67: { wrong: tap('dogs/2'), win: [drag([0, -400], [-200, 0]), tap('dogs/3')] },
  LevelPell6_68: { wrong: drag('flag', 'ox1'), win: drag('flag', 'head') },
  LevelPell6_69: { wrong: tap('pool'), win: tap('cover') },
});
