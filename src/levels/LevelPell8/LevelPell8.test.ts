import { expect, test } from 'vitest';
import {
  atOnce,
  drag,
  flick,
  hold,
  inTurn,
  pinch,
  play,
  rub,
  shake,
  spread,
  tap,
  taps,
  tilt,
  turn,
  wait,
} from '../../engine/testing/play.ts';
import { LevelPlayedResultType } from '../../level/LevelPlayedResultType.ts';
import { count, enter, write } from '../../level/testing/handIn.ts';
import { openLevel } from '../../level/testing/openLevel.ts';
import { solve } from '../../level/testing/solve.ts';

/** Over the river, or back. */
const sail = inTurn(tap('bamboo_raft'), wait(2.1));

solve({
  LevelPell8_1: { wrong: drag('hairs/1', [0, 30]), win: drag('hairs/1', [0, 200]), or: drag('hairs/1', [110, 0]) },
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
  LevelPell8_4: { wrong: drag('boy', [-150, 0]), win: tilt('left') },
  LevelPell8_5: { wrong: tap('btn'), win: drag('tortoiseP/head', [112, 0]), or: drag('destination', [-110, 0]) },
  LevelPell8_6: { wrong: tap('snowball'), win: tilt('right') },
  LevelPell8_7: { wrong: drag('banana', 'stand'), win: shake() },
  LevelPell8_8: {
    wrong: drag('apple', [60, 0]),
    win: ['apple', 'bag', 'fish'].map(rubbish => drag(rubbish, 'dustbin')),
  },
  LevelPell8_9: {
    wrong: tap('leftBtn'),
    win: ['rightBtn', 'leftBtn', 'leftBtn', 'rightBtn', 'rightBtn', [205, -247] as [number, number], 'leftBtn'].map(
      tile => inTurn(tap(tile), wait(0.3)),
    ),
    or: ['rightBtn', 'leftBtn', 'leftBtn', 'rightBtn', 'rightBtn', [-230, 0] as [number, number], 'leftBtn'].map(tile =>
      inTurn(drag('walker', tile), wait(0.3)),
    ),
  },
  LevelPell8_10: {
    wrong: tap([110, -380]),
    win: [...[0, 1, 2, 3, 4, 5].map(petal => tap(`petal/${petal}`)), tap('title_2')],
  },
  LevelPell8_11: {
    wrong: drag('suns/0', 'suns/1'),
    win: drag('suns/4', ['suns/3', 'suns/0', 'suns/1', 'suns/2'], 1),
    or: [0, 1, 2, 3].map(fake => drag(`suns/${fake}`, 'suns/4')),
  },
  LevelPell8_12: { wrong: tap('boy'), win: drag('collider', [0, -400]) },
  LevelPell8_13: { wrong: tap('wolf'), win: flick('handrails/2', [100, 0]), or: drag('handrails/2', [100, 0]) },
  LevelPell8_14: { wrong: drag('frog', 'fish'), win: drag('duck_head', [0, 200]) },
  LevelPell8_15: { wrong: tap('person'), win: [tap('collider'), tap('software')] },
  LevelPell8_16: { wrong: drag('bat', 'bomb'), win: [tilt('left'), drag('collider', ['collider_2', 'fuse'])] },
  LevelPell8_17: { wrong: tap('ok'), win: count(5) },
  LevelPell8_18: { wrong: tap('sheeps/0'), win: drag('sheeps/0', [-100, 0]) },
  LevelPell8_19: {
    wrong: drag('money', 'role'),
    win: drag('collider', [-45, 0], 1),
  },
  LevelPell8_20: {
    wrong: drag('match', 'stone'),
    win: drag('match', 'title/box'),
    or: drag('title/box', 'match/head'),
  },
  LevelPell8_21: {
    wrong: tap('fire_1'),
    playsOut: 1.2,
    win: atOnce(hold('fire_1', 0.5), inTurn(wait(0.2), hold('fire_2', 1))),
  },
  LevelPell8_22: { wrong: drag('air/boy', 'air/girls/2'), win: drag('air/boy', 'air/girls/3') },
  LevelPell8_23: { wrong: drag('grass_wolf', 'wolf'), win: drag('sheep', 'wolf') },
  LevelPell8_24: { wrong: drag('mobile', [0, 100]), win: tap('safety_belt/belt') },
  LevelPell8_25: { wrong: drag('cloud', [-300, 0]), win: drag('role', 'cloud') },
  LevelPell8_26: {
    costly: 'silently',
    wrong: drag('apple', 'role'),
    win: [drag('apple', 'poisonous'), drag('apple', 'role')],
    or: drag('poisonous', 'role'),
  },
  LevelPell8_27: {
    wrong: [...'051609'].map(digit => tap(`resultLab/key${digit}`)).concat(tap('resultLab/ok')),
    win: [...'609501'].map(digit => tap(`resultLab/key${digit}`)).concat(tap('resultLab/ok')),
  },
  LevelPell8_28: { wrong: count(3), win: count(8) },
  LevelPell8_29: { wrong: tap('left'), win: atOnce(hold('left', 0.5), inTurn(wait(0.2), hold('right', 1))) },
  LevelPell8_30: { wrong: tap('coke'), win: tap('role/foot') },
  LevelPell8_31: { wrong: tap('ok'), win: count(0) },
  LevelPell8_32: {
    wrong: tap('boxs/1'),
    win: [drag('radish', 'boxs/1'), tap('boxs/1')],
    or: [drag('radish', 'boxs/1'), drag('radish', 'boxs/1')],
  },
  LevelPell8_33: {
    wrong: drag('collider', [-80, -250]),
    win: [pinch('collider', 220, 60), ...[1, 2, 3].map(shape => drag(`graph_${shape}_2`, `graph_${shape}_1`))],
  },
  LevelPell8_34: {
    wrong: drag('verb', 'light'),
    win: [drag('curtain', [-260, 0]), drag('bulb_1', 'light')],
    or: [drag('curtain', [-125, 0]), drag('bulb_1', 'light')],
  },
  LevelPell8_35: { wrong: tap('plate'), win: [0, 1, 2].map(cup => rub(`cup1/${cup}`)) },
  LevelPell8_36: { wrong: drag('verb', 'lamp_1'), win: [drag([0, -60], [-164, 0]), tap('socket')] },
  LevelPell8_37: {
    wrong: tap('egg'),
    win: [shake(), tap('egg/chick')],
    or: [rub('egg'), tap('egg/chick')],
  },
  LevelPell8_38: { wrong: count(9), win: count(6) },
  LevelPell8_39: {
    wrong: enter('A'),
    win: [drag('insurance', [-250, 0]), drag('key', 'insurance/collider')],
    or: drag([232, 34], [-38, 68]),
  },
  LevelPell8_40: { wrong: tap('role'), win: drag('title/ask', 'role') },
  LevelPell8_41: { wrong: drag('collider', [0, 90], 0.6), win: flick('collider', [0, 150]) },
  LevelPell8_42: { wrong: tap('direction'), win: tilt('right'), or: tilt('left') },
  LevelPell8_43: { wrong: tap('hat'), win: drag('hat', [-170, -205]), or: drag('hat', [0, 110]) },
  LevelPell8_44: { wrong: drag('gifts/0', [0, -190]), win: drag('gifts/0', 'gifts/6') },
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
    beside: 10,
  },
  LevelPell8_48: { wrong: tap('salad'), win: shake(), or: rub('salad') },
  LevelPell8_49: { wrong: tap('hamburg'), win: [tilt('left'), tap('cap'), wait(1.2), tilt('left')] },
  LevelPell8_50: { wrong: tap('house_1'), win: tap('car_2/add'), or: drag('car_2/add', 'house_1') },
  LevelPell8_51: { wrong: tap('cap'), win: [tap('rabbit'), wait(2.9), tap('box')] },
  LevelPell8_52: { wrong: tap('ok'), win: count(1) },
  LevelPell8_53: { wrong: tap('line'), win: drag('desk', [0, 30]) },
  LevelPell8_54: {
    wrong: drag('matchs/5', 'collider_1'),
    win: [drag('matchs/0', 'collider_2'), drag('matchs/4', 'collider_1')],
  },
  LevelPell8_55: { wrong: tap('doors/1'), win: [drag('candle_2', [180, 120]), tap('doors/2')] },
  LevelPell8_56: {
    wrong: tap('wolf'),
    win: [
      'sheep',
      sail,
      'sheep',
      sail,
      'cabbage',
      sail,
      'sheep',
      sail,
      'wolf',
      sail,
      'wolf',
      sail,
      'sheep',
      sail,
      'sheep',
    ].map(move => (typeof move === 'string' ? tap(move) : move)),
  },
  LevelPell8_57: {
    wrong: [0, 1, 2].map(person => drag('bowl/0', `roles/${person}`)),
    win: [drag('bowl/0', 'roles/0'), drag('bowl/0', 'roles/2'), drag([-30, -345], [10, 250])],
  },
  LevelPell8_58: { wrong: drag('coins/0', 'pig'), win: drag('title/title_2', 'pig') },
  LevelPell8_59: { wrong: tap('ok'), win: count(3) },
  LevelPell8_60: { wrong: drag('prop_4', 'prop_2'), win: drag('prop_3', 'prop_2') },
  LevelPell8_61: { wrong: tap('errorAnswers/0'), win: tap('rightAnswer/0') },
  LevelPell8_62: { wrong: tap('rabbit'), win: drag('title/title_2', [0, -120]) },
  LevelPell8_63: { wrong: tap('errorAnswers/0'), win: tap('rightAnswer/0') },
  LevelPell8_64: { win: [drag('animal/animal_3', 'left'), wait(1.2), drag('animal/animal_4', 'rightUp')] },
  LevelPell8_65: {
    wrong: [...'女儿红'].map(letter => tap(`resultLab/key${letter}`)).concat(tap('resultLab/ok')),
    win: [...'酒精'].map(letter => tap(`resultLab/key${letter}`)).concat(tap('resultLab/ok')),
  },
  LevelPell8_66: {
    wrong: drag('mouse', 'leaf'),
    win: [drag('leaf', 'ball'), drag('ball', 'mouse'), drag('mouse', 'cat')],
  },
  LevelPell8_67: { wrong: drag('bowl', 'role/mouth'), win: [tap('nail_2'), wait(1.4), drag('bowl', 'role/mouth')] },
  LevelPell8_68: {
    wrong: [drag('matches/3:2', [0, -350]), tap('button')],
    win: [
      ...['1:2', '5:2'].map(match => drag(`matches/${match}`, [0, -170])),
      ...['1:4', '5:4'].map(match => drag(`matches/${match}`, [0, -330])),
      ...['2:1', '2:5'].map(match => drag(`matches/${match}`, [-160, 0])),
      ...['4:1', '4:5'].map(match => drag(`matches/${match}`, [160, 0])),
      tap('button'),
    ],
  },
  // Each is dropped 25 px beside its cells.
  LevelPell8_69: {
    wrong: drag('squares/square_2', [145, 60]),
    win: [
      drag('squares/square_2', [138, 312]),
      tap('squares/square_3'),
      drag('squares/square_3', [-106, 280]),
      taps(2, 'squares/square_5'),
      drag('squares/square_5', [-113, 391]),
      taps(3, 'squares/square_4'),
      drag('squares/square_4', [81, 373]),
    ],
    // They can be turned in the tin as well.
    or: [
      drag('squares/square_3', [-106, 280]),
      tap('squares/square_3'),
      drag('squares/square_3', [64, 0]),
      drag('squares/square_2', [138, 312]),
      taps(2, 'squares/square_5'),
      drag('squares/square_5', [-113, 391]),
      taps(3, 'squares/square_4'),
      drag('squares/square_4', [81, 373]),
    ],
  },
  LevelPell8_70: { wrong: count(10), win: count(8) },
  LevelPell8_71: { wrong: drag('hotdog', [0, -60]), win: drag('hotdog', 'role/mouth'), or: drag('hotdog', [220, 120]) },
  LevelPell8_72: {
    wrong: [tap('stand_1'), wait(5.6), tap('stand_1')],
    playsOut: 5.6,
    win: [tap('stand_1'), wait(5.6), tap('stand_2'), wait(2.6), tap('stand_2')],
  },
  LevelPell8_73: {
    wrong: tap('errorColliders/0'),
    win: [tap('pipe_2/switch'), tap('pipe_3/switch'), tap('pipe_1/mouse')],
  },
  LevelPell8_74: { wrong: [taps(4, 'button'), tap('okBtn')], win: [taps(5, 'button'), tap('okBtn')] },
  LevelPell8_75: { wrong: shake(), win: atOnce(hold('box_1', 2), inTurn(wait(0.2), shake())) },
  LevelPell8_76: { wrong: drag('graph_2', 'graph_knife'), win: drag('cloth', 'graph_knife') },
  LevelPell8_77: { wrong: tap('tortoise_1'), win: taps(3, 'tortoise_2') },
  LevelPell8_78: {
    costly: 'silently',
    wrong: drag('scissors', 'stone'),
    win: [drag('cloth', 'stone'), drag('scissors', 'cloth')],
    or: [drag('stone', 'cloth'), drag('cloth', 'scissors')],
  },
  LevelPell8_79: { wrong: tap('sweets'), win: drag('glasses', [0, -200]) },
  LevelPell8_80: {
    wrong: tap('cannonParent'),
    win: [turn('cannonParent', -35), tap('car'), wait(0.7), turn('cannonParent', -20), tap('car')],
    // One finger turns a sign, and so do two.
    or: [turn('add_1', 45), atOnce(drag([-7, 10], [13, 32]), drag([83, 10], [-13, -32]))],
  },
  LevelPell8_81: {
    wrong: drag('tortoise_1', [200, 0]),
    win: drag('cloud_1', 'cloud_2'),
    or: drag('cloud_2', 'cloud_1'),
  },
  LevelPell8_82: { wrong: count(9), win: [taps(3, 'pig'), count(9)], or: [shake(), count(9)] },
  LevelPell8_83: { wrong: tap([165, 0]), win: tap('title_2') },
  LevelPell8_84: {
    wrong: drag('pencil_2', [0, 60]),
    win: [drag('pencil_2', 'pencil_1/0'), drag('pencil_3', 'pencil_1/1')],
  },
  LevelPell8_85: {
    wrong: drag('rabbit', 'home'),
    win: [drag('cage_1', [-200, -100]), drag('rabbit', 'home')],
    or: [drag('cage_1', [-115, 0]), drag('rabbit', 'home')],
  },
  LevelPell8_86: {
    wrong: tap('button'),
    win: [drag('bread', [130, -460]), tap('goods/good1'), tap('goods/good4'), tap('button')],
  },
  LevelPell8_87: { wrong: tap('girl'), win: drag('head', 'collider') },
  LevelPell8_88: {
    wrong: tap('button'),
    win: [drag('candy_2', [140, -260]), tap('goods/good3'), tap('goods/good4'), tap('button')],
    or: [drag('candy_1', [40, -220]), tap('goods/good3'), tap('goods/good4'), tap('button')],
  },
  LevelPell8_89: { wrong: [tap('textNum/add'), tap('textNum/ok')], win: count(10) },
  LevelPell8_90: {
    wrong: [drag('adds/0', 'numbers/0/gap'), tap('okBtn')],
    win: [
      drag('adds/0', 'numbers/1/gap'),
      drag('adds/1', 'numbers/2/gap'),
      ...[2, 3, 4].map(sign => drag(`adds/${sign}`, `numbers/${sign + 4}/gap`)),
      tap('okBtn'),
    ],
  },
  LevelPell8_91: { wrong: tap('bubbles/0'), win: drag('title/title_2', 'bubbles/5') },
  LevelPell8_92: { wrong: [tap('textNum/add'), tap('textNum/ok')], win: count(16) },
  LevelPell8_93: { wrong: tap('mountain'), win: tilt('right'), or: tilt('left') },
  LevelPell8_94: {
    wrong: drag('firefly', 'cup_1'),
    win: [tilt('head'), wait(1.2), tap('cup_1')],
    or: [tilt('head'), wait(1.2), drag('firefly', 'cup_1')],
  },
  LevelPell8_95: {
    wrong: drag('goods/ring', [0, 20]),
    win: [drag('goods/radish', [60, 310]), drag('goods/ring', [40, -200]), drag('goods/watch', [0, -200])],
  },
  LevelPell8_96: {
    wrong: tap([-112, 30]),
    win: drag('elephant/role', 'bridge'),
    or: drag('elephant/role', [100, -100]),
  },
  LevelPell8_97: {
    wrong: tap('electric_torch'),
    win: [tap('mirrors/0'), tap('mirrors/0'), tap('mirrors/1'), tap('mirrors/1'), tap('electric_torch')],
  },
  LevelPell8_98: {
    wrong: drag('shapes/shape_3', 'shapes/shape_1'),
    win: [spread('colliderNode', 60, 240), drag('colliderNode', [-249, 464])],
  },
  LevelPell8_99: { wrong: write('90'), win: write('30') },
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
  LevelPell8_102: {
    wrong: drag('role/cloth', [-60, 0]),
    win: drag('role/cloth', [130, 0]),
    or: drag('line_right', [-110, 0]),
  },
  LevelPell8_103: { wrong: tap('subway'), win: [0, 1, 2].map(point => tap(`redPoints/${point}`)) },
  LevelPell8_104: {
    wrong: drag('feather', 'role/right'),
    win: [drag('shoe_2_2', [100, 310]), drag('feather', 'role/right')],
  },
  LevelPell8_105: {
    wrong: drag('head/nose_hair/blade', [0, -90]),
    win: atOnce(hold('head/nose', 1), inTurn(wait(0.2), drag('head/nose_hair/blade', [0, -120]))),
  },
  LevelPell8_106: {
    costly: 'silently',
    wrong: drag('cup', 'candle'),
    win: [drag('match', 'candle'), drag('cup', 'candle')],
  },
  LevelPell8_107: {
    wrong: drag('envelope', 'boy_head'),
    win: drag('scarf_2', 'boy_head'),
    or: drag([160, -350], 'boy_body'),
  },
  LevelPell8_108: {
    wrong: drag('axe', 'animal'),
    win: drag('rubber', ['progress', [-180, 0], [360, 0], [-360, 0]], 1),
  },
  LevelPell8_109: { wrong: drag('ball', 'cat_4'), win: rub('cat_6') },
  LevelPell8_110: {
    wrong: drag('stone', 'ice'),
    win: [drag('sun', [-30, 190]), drag('yolk', 'sun')],
    or: [drag('sun', 'yolk'), drag('yolk', [200, 300])],
  },
  LevelPell8_111: { wrong: drag('stone', 'runner'), win: drag('runner', [0, 200]) },
  LevelPell8_112: { wrong: drag('role', [-60, 20]), win: drag('role', 'collider') },
  LevelPell8_113: {
    wrong: drag('grass', 'ground'),
    win: [taps(3, 'ground'), drag('role', 'ground'), drag('grass', 'ground')],
    or: [spread('ground'), drag('role', 'ground'), drag('grass', 'ground')],
  },
  LevelPell8_114: {
    wrong: [drag('cats', 'role'), drag('brick_3', 'role'), drag('brick_2', 'role')],
    win: [drag('brick_2', 'role'), drag('brick_3', 'brick_2'), drag('cats', 'brick_3')],
  },
  LevelPell8_115: { wrong: drag('bottle', 'money'), win: drag('money', 'bottle') },
  LevelPell8_116: { wrong: drag('dragon_2', 'grass_2'), win: drag('leaf', 'dragon_2') },
  LevelPell8_117: { wrong: tap('orangutan'), win: tap('collider') },
  LevelPell8_118: { wrong: tap('role'), win: [0, 1, 2, 3, 4].map(firefly => drag(`fireflys/${firefly}`, 'collider')) },
  LevelPell8_119: { wrong: tap('role'), win: drag('could', [-330, 0]), or: drag('could', [-160, 0]) },
  LevelPell8_120: { wrong: tap('monkey'), win: drag('bananas/0', 'role') },
  LevelPell8_121: {
    wrong: drag('bananas/0', 'role'),
    win: drag('clothes', 'rightPos'),
    or: drag('clothes', [-300, -230]),
  },
  LevelPell8_122: {
    wrong: drag('fruits/0', 'role'),
    win: [0, 1, 2].map(leak => drag(`fruits/${leak}`, `waters/${leak}`)),
  },
  LevelPell8_123: { wrong: tap('tree'), win: [drag('ladder', 'tree'), drag('balloon', 'role')] },
  LevelPell8_124: { wrong: tap('role/body'), win: drag('bomb', 'chest'), or: drag('chest', 'bomb') },
  LevelPell8_125: { wrong: tap('role'), win: tap('role/feet') },
  LevelPell8_126: { wrong: drag('tree_1', [-100, 0]), win: drag('leaf', ['fire', 'collider']) },
  LevelPell8_127: { wrong: tap('tree'), win: [0, 1, 2, 3, 4].map(leaf => drag(`leafs/${leaf}`, 'role')) },
  LevelPell8_128: { wrong: tap('flower'), win: tap('collider') },
  LevelPell8_129: { wrong: tap('role'), win: [1, 1, 1, 2, 2, 3].flatMap(face => [tap(`face/face${face}`), wait(1.1)]) },
  LevelPell8_130: {
    costly: 'silently',
    wrong: drag('pen', 'paper'),
    win: [drag('jellyfish', 'paint'), drag('pen', 'paint')],
    or: drag('pen', 'jellyfish'),
  },
  LevelPell8_131: { wrong: drag('crab', 'bamboo'), win: drag('crab', 'role'), or: drag('crab', 'boat') },
  LevelPell8_132: { wrong: tap([0, 200]), win: drag('role', 'egg'), or: drag('egg', 'role') },
  LevelPell8_133: { wrong: tap('role'), win: [drag('diamond', 'collider'), tap('role')] },
  LevelPell8_134: {
    win: [drag('ball_holes/0', [110, 0]), tap('ball_pole')],
    or: [drag('ball_holes/0', [110, 0]), tap('ball_2')],
  },
  LevelPell8_135: {
    costly: 'silently',
    wrong: tap('ant'),
    win: [drag('bread', 'collider'), wait(1.5), drag('bread', [100, 0])],
  },
  LevelPell8_136: { wrong: tap('role_2'), win: tap('text') },
});

// What looks alike is right in either place, and other ways lead there, too.
solve({
  LevelPell8_54: { win: [drag('matchs/0', 'collider_1'), drag('matchs/4', 'collider_2')] },
  // While the seesaw still moves, what is dropped waits.
  LevelPell8_64: { win: [drag('animal/animal_3', 'left'), drag('animal/animal_4', 'rightUp')] },
  // A room of four cells in a corner of the large one.
  LevelPell8_68: {
    win: [
      ...['1:2', '3:2'].map(match => drag(`matches/${match}`, [0, -170])),
      ...['5:2', '5:4'].map(match => drag(`matches/${match}`, [180, 0])),
      ...['2:1', '2:3'].map(match => drag(`matches/${match}`, [-200, 0])),
      ...['2:5', '4:5'].map(match => drag(`matches/${match}`, [0, 160])),
      tap('button'),
    ],
  },
  LevelPell8_84: { win: [drag('pencil_2', 'pencil_1/1'), drag('pencil_3', 'pencil_1/0')] },
  // A candy that was thrown away stays in the picture, and can be put back.
  LevelPell8_88: {
    costly: true,
    win: [
      drag('candy_1', [0, 800]),
      drag('candy_2', [140, -260]),
      drag('candy_1', 'goods/good3'),
      tap('goods/good3'),
      tap('goods/good4'),
      tap('button'),
    ],
  },
  // The first gap takes no second sign, and keeps its own when that one goes elsewhere.
  LevelPell8_90: {
    win: [
      drag('adds/0', 'numbers/0/gap'),
      drag('adds/1', 'numbers/0/gap'),
      drag('adds/1', 'numbers/2/gap'),
      drag('adds/2', 'numbers/5/gap'),
      drag('adds/3', 'numbers/7/gap'),
      tap('okBtn'),
    ],
  },
  // Whoever seeks him with the radish, box by box, is on the right way.
  LevelPell8_32: {
    costly: 'silently',
    win: [drag('radish', 'boxs/2'), drag('radish', 'boxs/1'), tap('boxs/1')],
  },
  // A word that has to be dragged stirs under a tap.
  LevelPell8_40: { costly: 'silently', win: [tap('title/ask'), drag('title/ask', 'role')] },
  // One ear is half of it.
  LevelPell8_29: { costly: 'silently', win: [tap('left'), atOnce(hold('left', 0.5), hold('right', 0.5))] },
  // The light whose turn it is shows itself to whoever touches another one.
  LevelPell8_103: { win: [2, 1, 0, 1, 2].map(point => tap(`redPoints/${point}`)) },
  // Half rubbed out, the bar stays pale.
  LevelPell8_108: {
    costly: 'silently',
    win: [drag('rubber', 'progress'), drag('rubber', ['progress', [-180, 0], [360, 0], [-360, 0]], 1)],
  },
  // Into a burrow that is still too tight he doesn't fit, but nothing calls that wrong.
  LevelPell8_113: {
    costly: 'silently',
    win: [tap('ground'), drag('role', 'ground'), taps(2, 'ground'), drag('role', 'ground'), drag('grass', 'ground')],
  },
});

const { Playing, Lose, Win } = LevelPlayedResultType;
test.each([
  [
    'LevelPell8_47',
    'the last fruit is let go beside the crate',
    [...[0, 2, 5, 8, 9].map(cell => drag('answers/0', `boxs/${cell}`)), drag('answers/0', [500, 424])],
    0,
    Playing,
  ],
  ['LevelPell8_55', 'the same door is tapped twice', [tap('doors/1'), wait(0.3), tap('doors/1')], 1, Playing],
  [
    'LevelPell8_64',
    'the stone is taken to the cat before it falls',
    [drag('animal/animal_3', 'left'), drag('animal/animal_4', 'rightUp'), drag('animal/animal_4', 'left'), wait(3)],
    0,
    Playing,
  ],
  ['LevelPell8_66', 'what was eaten is let go', [drag('leaf', 'ball'), drag('ball', 'mouse')], 0, Playing],
  ['LevelPell8_69', 'a cookie hangs over the rim', [drag('squares/square_2', [60, 312])], 1, Playing],
  ['LevelPell8_33', 'that is another one’s hole', [drag('graph_1_2', 'graph_2_1')], 1, Playing],
  ['LevelPell8_78', 'the paper is cut too early', [drag('cloth', 'scissors')], 1, Playing],
  ['LevelPell8_78', 'who was beaten is let go', [drag('stone', 'cloth')], 0, Playing],
  ['LevelPell8_8', 'the telephone is thrown away', [drag('phone', 'dustbin')], 1, Lose],
  ['LevelPell8_66', 'a guest is only tapped', [tap('mouse')], 1, Playing],
  ['LevelPell8_66', 'the cat eats first', [drag('mouse', 'cat')], 1, Lose],
  [
    'LevelPell8_96',
    'a second finger lands on the elephant as he gets off',
    [atOnce(drag('elephant/role', [0, 240], 1), inTurn(wait(0.6), tap([-190, -20]))), wait(2)],
    0,
    Win,
  ],
  ['LevelPell8_102', 'nobody does anything', [wait(21)], 1, Lose],
  ['LevelPell8_119', 'he is touched when the sun is out', [drag('could', [-330, 0]), tap('role'), wait(0.6)], 0, Win],
  ['LevelPell8_120', 'the monkey is fed', [drag('bananas/0', 'monkey'), wait(2)], 1, Lose],
  ['LevelPell8_120', 'a banana just misses the monkey', [drag('bananas/1', [430, 123]), wait(2)], 1, Playing],
  [
    'LevelPell8_120',
    'the climber eats after the monkey',
    [drag('bananas/0', 'monkey', 0.2), drag('bananas/1', 'role', 0.2), wait(3)],
    1,
    Lose,
  ],
  [
    'LevelPell8_120',
    'it is too late to eat',
    [tap('role'), wait(0.5), drag('bananas/0', 'role', 0.2), wait(2)],
    1,
    Lose,
  ],
  ['LevelPell8_124', 'the chest is only pulled down, as if to shut it', [drag('chest', [0, -70])], 0, Playing],
  ['LevelPell8_125', 'a finger lands just below his foot', [tap([-60, -244]), wait(2.2)], 0, Win],
  ['LevelPell8_127', 'a leaf is only tapped', [tap('leafs/0')], 1, Playing],
  ['LevelPell8_130', 'the squid comes to the brush', [drag('jellyfish', 'pen'), wait(2)], 0, Win],
  ['LevelPell8_135', 'the bread stays', [drag('bread', 'collider'), wait(5.5)], 1, Lose],
])('%s: %s', async (name, _what, moves, wrongMoves, result) => {
  const level = await openLevel(name);
  await play(...moves);
  expect([level.loseTime, level.playedResultType]).toEqual([wrongMoves, result]);
});
