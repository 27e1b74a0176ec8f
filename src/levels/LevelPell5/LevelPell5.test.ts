import { drag, rub, tap } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell5_14: { wrong: tap('cloud'), win: [drag('face', [0, -200]), drag('sun', 'cloud')] },
  LevelPell5_37: { wrong: tap('fSpr'), win: rub('checkNode', 4) },
  LevelPell5_102: { wrong: tap('role'), win: drag('water_1', 'water_2') },
  LevelPell5_112: { costly: true, wrong: drag('computer', [240, 0]), win: [drag('computer', [240, 0]), tap('close')] },
  LevelPell5_117: { wrong: tap('role/0'), win: [drag([0, 200], [200, 0]), tap('role/1')] },
  LevelPell5_134: { wrong: tap('animal/0'), win: tap('animal/3') },
  LevelPell5_136: { win: [...Array.from({ length: 6 }, (_, index) => tap(`star/${index}`)), tap('text_1')] },
  LevelPell5_154: { wrong: drag('car/0/1', [0, -120]), win: drag('car/1/2', [0, 200]) },
  LevelPell5_152: { wrong: drag('car_role', [0, -80]), win: drag('car_lights', 'car_role') },
  LevelPell5_153: { wrong: drag('tools/2', 'role'), win: rub('text_2', 6) },
  LevelPell5_155: { wrong: drag('bucket', 'fire'), win: drag('waterLab', 'bucket') },
  LevelPell5_156: { wrong: drag('crow', 'water_1'), win: drag('cloud_1', 'cloud_2') },
  LevelPell5_157: { wrong: drag('mosquitoes', [0, 200]), win: drag('mosquitoes', 'collider') },
});
