import { drag, shake, tap, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell12_106: { wrong: tap('girl1'), win: shake() },
  LevelPell12_117: { wrong: tap('bed'), win: drag('switch_1', 'switch_2') },
  LevelPell12_118: { wrong: tap('quilt'), win: [tap('door_2'), drag('quilt', [220, 0])] },
  LevelPell12_136: {
    beside: 10,
    wrong: [drag('girl_1', 'boy_1'), drag('girl_2', 'boy_2'), drag('girl_3', 'boy_3')],
    win: [drag('monster', [-150, 290]), drag('girl_1', 'boy_3'), drag('girl_2', 'boy_1'), drag('girl_3', 'boy_2')],
  },
  LevelPell12_140: { wrong: tap('collider'), win: [drag('collider', [-90, 0]), wait(0.2), tap('girl')] },
});
