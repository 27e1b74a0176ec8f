import {
  atOnce,
  drag,
  flick,
  hold,
  inTurn,
  pinch,
  rub,
  shake,
  tap,
  tilt,
  turn,
  wait,
} from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

const times = (count: number, path: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => tap(path(index)));

solve({
  LevelPell8_1: { wrong: drag('hairs/1', [0, 30]), win: drag('hairs/1', [0, 200]) },
  LevelPell8_2: {
    wrong: drag('handle', [0, -45]),
    win: atOnce(
      hold('hole', 5),
      inTurn(
        wait(0.1),
        drag(
          'handle',
          Array.from({ length: 10 }, (_, stroke) => [0, stroke % 2 ? -45 : 45]),
          4,
        ),
      ),
    ),
  },
  LevelPell8_3: { wrong: drag('hammer', 'valve'), win: turn('valve', -725) },
  LevelPell8_4: { wrong: drag('rose', 'girl'), win: tilt('left') },
  LevelPell8_10: { wrong: tap([110, -380]), win: [...times(6, index => `petal/${index}`), tap('title_2')] },
  LevelPell8_11: {
    wrong: drag('suns/0', 'suns/1'),
    win: [0, 1, 2, 3].map(fake => drag('suns/4', `suns/${fake}`)),
  },
  LevelPell8_12: { wrong: tap('boy'), win: drag('collider', [0, -400]) },
  LevelPell8_13: { wrong: tap('wolf'), win: flick('handrails/2', [100, 0]) },
  LevelPell8_14: { wrong: drag('frog', 'fish'), win: drag('duck_head', [0, 200]) },
  LevelPell8_15: { wrong: tap('person'), win: [tap('collider'), tap('software')] },
  LevelPell8_16: { wrong: drag('bat', 'bomb'), win: [tilt('left'), drag('collider', ['collider_2', 'fuse'])] },
  LevelPell8_17: { wrong: tap('ok'), win: [...times(5, () => 'add'), tap('ok')] },
  LevelPell8_18: { wrong: tap('sheeps/0'), win: drag('sheeps/0', [-100, 0]) },
  LevelPell8_19: { wrong: drag('money', 'role'), win: drag('collider', [-45, 0], 1) },
  LevelPell8_20: { wrong: drag('match', 'stone'), win: drag('match', 'title/p/collider') },
  LevelPell8_21: { wrong: tap('fire_1'), win: atOnce(hold('fire_1', 0.5), inTurn(wait(0.2), hold('fire_2', 1))) },
  LevelPell8_22: { wrong: drag('air/boy', 'air/girls/2'), win: drag('air/boy', 'air/girls/3') },
  LevelPell8_23: { wrong: drag('grass_wolf', 'wolf'), win: drag('sheep', 'wolf') },
  LevelPell8_24: { wrong: drag('mobile', [0, 100]), win: tap('safety_belt/belt') },
  LevelPell8_25: { wrong: drag('hat', 'role'), win: drag('role', 'cloud') },
  LevelPell8_26: { wrong: drag('apple', 'role'), win: [drag('apple', 'poisonous'), drag('apple', 'role')] },
  LevelPell8_27: {
    wrong: [...'051609'].map(digit => tap(`resultLab/key${digit}`)).concat(tap('resultLab/ok')),
    win: [...'609501'].map(digit => tap(`resultLab/key${digit}`)).concat(tap('resultLab/ok')),
  },
  LevelPell8_28: {
    wrong: [...times(3, () => 'add'), tap('ok')],
    win: [tap('clear'), ...times(8, () => 'add'), tap('ok')],
  },
  LevelPell8_29: { wrong: tap('left'), win: atOnce(hold('left', 0.5), inTurn(wait(0.2), hold('right', 1))) },
  LevelPell8_30: { wrong: tap('coke'), win: tap('role/foot') },
  LevelPell8_31: { wrong: tap('ok'), win: [tap('clear'), tap('ok')] },
  LevelPell8_32: { wrong: tap('boxs/1'), win: [drag('radish', 'boxs/1'), tap('boxs/1')] },
  LevelPell8_33: {
    wrong: drag('collider', [-80, -250]),
    win: [pinch('collider', 220, 60), ...[1, 2, 3].map(shape => drag(`graph_${shape}_2`, `graph_${shape}_1`))],
  },
  LevelPell8_34: { wrong: drag('verb', 'light'), win: [drag('curtain', [-260, 0]), drag('bulb_1', 'light')] },
  LevelPell8_35: { wrong: tap('plate'), win: [0, 1, 2].map(cup => rub(`cup1/${cup}`)) },
  LevelPell8_36: { wrong: drag('verb', 'lamp_1'), win: [drag([0, -60], [-164, 0]), tap('socket')] },
  LevelPell8_37: { wrong: tap('egg/chick'), win: [shake(), tap('egg/chick')] },
  LevelPell8_38: {
    wrong: [...times(9, () => 'add'), tap('ok')],
    win: [tap('clear'), ...times(6, () => 'add'), tap('ok')],
  },
  LevelPell8_39: {
    wrong: [tap('keyA'), tap('ok')],
    win: [drag('insurance', [-250, 0]), drag('key', 'insurance/collider')],
  },
  LevelPell8_40: { wrong: tap('role'), win: drag('title/ask', 'wrist') },
  LevelPell8_41: { wrong: drag('collider', [0, 90], 0.6), win: flick('collider', [0, 150]) },
  LevelPell8_42: { wrong: tap('direction'), win: tilt('right') },
  LevelPell8_43: { wrong: tap('hat'), win: drag('hat', [-170, -205]) },
  LevelPell8_44: { wrong: drag('gifts/0', [90, 90]), win: drag('gifts/0', 'gifts/6') },
  LevelPell8_45: { wrong: drag('hat', 'girl'), win: drag('hair', 'hat') },
  LevelPell8_46: {
    wrong: [4, 1, 2, 3, 0].map((card, place) => drag(`answers/${card}`, `boxs/${place}`)),
    win: [0, 3, 2, 1, 4].map((card, place) => drag(`answers/${card}`, `boxs/${place}`)),
  },
  LevelPell8_47: {
    wrong: [0, 2, 5, 7, 8, 9].map(cell => drag('answers/0', `boxs/${cell}`)),
    win: Object.entries({ 0: 3, 2: 1, 5: 0, 7: 2, 8: 2, 9: 3 }).map(([cell, kind]) =>
      drag(`answers/${kind}`, `boxs/${cell}`),
    ),
  },
  LevelPell8_48: { wrong: tap('salad'), win: shake() },
  LevelPell8_49: { wrong: tap('bottle'), win: [tap('cap'), wait(1.2), tilt('left')] },
  LevelPell8_50: { wrong: tap('house_1'), win: tap('car_2/add') },
  LevelPell8_51: { wrong: tap('cap'), win: [tap('rabbit'), wait(2.9), tap('box')] },
  LevelPell8_54: {
    wrong: drag('matchs/5', 'collider_1'),
    win: [drag('matchs/0', 'collider_2'), drag('matchs/4', 'collider_1')],
  },
  LevelPell8_57: {
    wrong: [0, 1, 2].map(person => drag('bowl/0', `roles/${person}`)),
    win: [drag('bowl/0', 'roles/0'), drag('bowl/0', 'roles/2'), drag([0, -360], [10, 250])],
  },
  LevelPell8_100: {
    wrong: drag('graphs/0', 'graphs/lion'),
    win: [0, 1, 2].map(sheet => drag(`graphs/${sheet}`, 'graphs/frame')),
  },
  LevelPell8_101: {
    wrong: drag('redPoints/0', ['redPoints/1', 'redPoints/0'], 1),
    win: drag(
      [0, 245],
      [1, 2, 3, 4, 0, 2, 4, 1, 3, 0].map(corner => `redPoints/${corner}`),
      5,
    ),
  },
  LevelPell8_102: { wrong: drag('role/cloth', [-60, 0]), win: drag('role/cloth', [130, 0]) },
  LevelPell8_103: { wrong: tap('subway'), win: times(3, index => `redPoints/${index}`) },
  LevelPell8_104: {
    wrong: drag('feather', 'role/right'),
    win: [drag('shoe_2_2', [100, 310]), drag('feather', 'role/right')],
  },
  LevelPell8_105: {
    wrong: drag('head/nose_hair/blade', [0, -90]),
    win: atOnce(hold('head/nose', 1), inTurn(wait(0.2), drag('head/nose_hair/blade', [0, -120]))),
  },
  LevelPell8_106: { wrong: drag('cup', 'candle'), win: [drag('match', 'wick'), drag('cup', 'candle')] },
  LevelPell8_107: { wrong: drag('envelope', 'boy_head'), win: drag('scarf_2', 'boy_head') },
  LevelPell8_108: {
    wrong: drag('axe', 'animal'),
    win: drag('rubber', ['progress', [-180, 0], [360, 0], [-360, 0]], 1),
  },
  LevelPell8_109: { wrong: drag('ball', 'cat_4'), win: rub('cat_6') },
  LevelPell8_110: { wrong: drag('stone', 'ice'), win: [drag('sun', [-30, 190]), drag('yolk', 'sun')] },
  LevelPell8_111: { wrong: drag('stone', 'runner'), win: drag('runner', [0, 200]) },
  LevelPell8_112: { wrong: drag('role', [-60, 20]), win: drag('role', 'collider') },
  LevelPell8_113: {
    wrong: drag('role', 'ground'),
    win: [...times(3, () => 'ground'), drag('role', 'ground'), drag('grass', 'ground')],
  },
  LevelPell8_114: {
    wrong: [drag('cats', 'role'), drag('brick_3', 'role'), drag('brick_2', 'role')],
    win: [drag('brick_2', 'role'), drag('brick_3', 'role'), drag('cats', 'role')],
  },
  LevelPell8_115: { wrong: drag('bottle', 'money'), win: drag('money', 'bottle') },
  LevelPell8_116: { wrong: drag('dragon_2', 'grass_2'), win: drag('leaf', 'dragon_2') },
  LevelPell8_117: { wrong: tap('orangutan'), win: tap('collider') },
  LevelPell8_118: { wrong: tap('role'), win: [0, 1, 2, 3, 4].map(firefly => drag(`fireflys/${firefly}`, 'collider')) },
  LevelPell8_119: { wrong: tap('role'), win: drag('could', [-330, 0]) },
  LevelPell8_120: { wrong: tap('monkey'), win: drag('bananas/0', 'role') },
  LevelPell8_121: { wrong: drag('bananas/0', 'role'), win: drag('clothes', 'rightPos') },
  LevelPell8_122: {
    wrong: drag('fruits/0', 'role'),
    win: [0, 1, 2].map(leak => drag(`fruits/${leak}`, `waters/${leak}`)),
  },
  LevelPell8_123: { wrong: tap('tree'), win: [drag('ladder', 'tree'), drag('balloon', 'role')] },
  LevelPell8_124: { wrong: tap('role/body'), win: drag('bomb', 'chest/opening') },
});
