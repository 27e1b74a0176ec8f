import {
  atOnce,
  drag,
  flick,
  hold,
  inTurn,
  rub,
  shake,
  spread,
  tap,
  taps,
  tilt,
  wait,
} from '../../engine/testing/play.ts';
import { write } from '../../level/testing/handIn.ts';
import { solve } from '../../level/testing/solve.ts';

solve({
  LevelPell5_13: {
    wrong: write('5'),
    win: [...Array.from({ length: 5 }, (_, index) => drag(`gold${index}`, 'pigChild')), tap('pig'), write('11')],
    or: write('11'),
  },
  LevelPell5_14: { wrong: tap('cloud'), win: [drag('face', [0, -200]), drag('sun', 'cloud')] },
  LevelPell5_15: { wrong: write('6'), win: [spread('visionNode', 60, 300), write('8')], or: write('8') },
  LevelPell5_37: { wrong: tap('fSpr'), win: rub('checkNode', 4) },
  LevelPell5_99: { wrong: tap('pear'), win: atOnce(hold('pear', 0.5), hold('pudding', 0.5)) },
  LevelPell5_102: { wrong: tap('role'), win: drag('water_1', 'water_2') },
  LevelPell5_104: {
    wrong: [0, 1, 2].map(index => drag(`goods/${index}`, `brand/${index}`)),
    // Here the finger itself has to come there, wherever it took hold.
    win: [-186, 0, 186].map(x => drag([x, -290], 'collider')),
    or: [0, 1, 2].map(index => drag('collider', `goods/${index}`)),
  },
  LevelPell5_106: { wrong: tap('fish_2'), win: [rub('fish_1', 3), tap('fish_1')], or: [shake(), tap('cashier')] },
  LevelPell5_107: {
    wrong: tap('icecream_2'),
    win: [drag('lamp_2', [0, -60]), tap('icecream_2')],
    or: [tap('lamp_2'), tap('icecream_2')],
  },
  LevelPell5_112: {
    costly: 'silently',
    wrong: drag('computer', [240, 0]),
    win: [drag('computer', [240, 0]), tap('close')],
  },
  LevelPell5_113: { wrong: tap('fSpr'), win: rub('checkNode') },
  LevelPell5_114: { wrong: write('3'), win: write('5') },
  LevelPell5_115: { wrong: tap('house'), win: taps(5, 'house'), or: rub('house') },
  LevelPell5_117: { wrong: tap('role/0'), win: [drag([0, 200], [200, 0]), tap('role/1')] },
  LevelPell5_118: { wrong: tap('panda'), win: rub('collider') },
  LevelPell5_123: { wrong: tap('toilet'), win: rub('collider') },
  LevelPell5_124: {
    wrong: tap('okBtn'),
    win: [
      drag('numbers/0', 'boxs/0'),
      drag('numbers/1', 'boxs/1'),
      drag('numbers/2', 'boxs/2'),
      drag('spot', 'collider1'),
      drag('digital_4', [0, 250]),
      tap('okBtn'),
    ],
  },
  LevelPell5_125: { wrong: tap('leftJo'), win: drag('joLab', 'collider/0') },
  LevelPell5_126: {
    wrong: atOnce(hold('candle/1', 0.5), inTurn(wait(0.1), hold('candle/1', 0.4))),
    win: atOnce(hold('candle/0', 1), inTurn(wait(0.5), hold('candle/2', 0.5))),
  },
  LevelPell5_127: { wrong: tap('box'), win: [drag('box', [0, 250]), tap('duck')] },
  LevelPell5_128: { win: [tap('button'), tap('rightLab')], or: tap('buttonLab') },
  LevelPell5_134: { wrong: tap('animal/0'), win: tap('animal/3') },
  LevelPell5_136: { win: [...Array.from({ length: 6 }, (_, index) => tap(`star/${index}`)), tap('text_1')] },
  LevelPell5_139: { wrong: tap('ball'), win: tilt('right') },
  LevelPell5_143: {
    wrong: drag([-150, 80], [300, 0]),
    win: Array.from({ length: 9 }, () => inTurn(tap('point'), wait(0.35))),
  },
  LevelPell5_145: {
    wrong: tap('ball'),
    win: [drag([-130, 90], [-110, 0]), tap('ball')],
    or: [drag([-62, 90], [60, 0]), tap('ball')],
  },
  LevelPell5_148: { win: [drag('role', [0, -300]), tap('replayBtn'), wait(10)] },
  LevelPell5_151: { wrong: [tap('key1'), tap('ok')], win: drag('rightLab', 'rightPos') },
  LevelPell5_152: { wrong: drag('car_role', [0, -80]), win: drag('car_lights', 'car_role') },
  LevelPell5_153: { wrong: drag('tools/2', 'role'), win: rub('text_2', 6) },
  LevelPell5_154: { wrong: drag('car/0/1', [0, -120]), win: drag('car/1/2', [0, 200]), or: drag([186, 6], [0, 90]) },
  LevelPell5_155: { wrong: drag('bucket', 'fire'), win: drag('waterLab', 'bucket'), or: drag('waterLab', 'fire') },
  LevelPell5_156: { wrong: drag('crow', 'water_1'), win: drag('cloud_1', 'cloud_2') },
  LevelPell5_157: { wrong: drag('mosquitoes', [0, 200]), win: drag('mosquitoes', 'role') },
  LevelPell5_158: {
    wrong: [tap('box/0/0'), tap('box/1/0')],
    win: [0, 1, 2, 3, 4].flatMap(face => [tap(`box/${face}/0`), tap(`box/${face}/1`)]),
    // A stroke that ends nowhere chooses nothing.
    or: [drag('box/0/0', [0, 90]), ...[0, 1, 2, 3, 4].map(face => drag(`box/${face}/0`, `box/${face}/1`))],
  },
  LevelPell5_159: { wrong: hold('rightBtn', 3), win: drag('ring', 'role') },
  LevelPell5_162: {
    wrong: drag('animal/3', [120, 0], 1),
    win: flick('animal/3', [150, 0]),
    or: flick('animal/3', [0, 150]),
  },
  LevelPell5_164: {
    wrong: tap('noodles'),
    win: [drag([0, 200], [-200, 0]), drag('Fire', 'noodles')],
    or: [drag('noodles', [-200, 0]), drag('Fire', 'noodles')],
  },
  LevelPell5_166: {
    wrong: drag('role_1', 'role/0'),
    win: drag('role_1', 'role/2'),
    or: [drag('role/0', [0, -240]), drag('role/1', [0, -240])],
  },
  LevelPell5_168: { wrong: drag('role/1', 'car'), win: tap('circle') },
  LevelPell5_169: {
    win: [
      drag('digitals/2', [
        [0, -180],
        [60, 60],
      ]),
      drag('digitals/0', [
        [0, -180],
        [-60, 60],
      ]),
      // Its foot is lifted over its top.
      drag([0, -120], [0, 200]),
    ],
    or: [tilt('head'), drag('digitals/2', [80, 0]), drag('digitals/0', [-80, 0])],
  },
  LevelPell5_170: { wrong: drag('rubber', 'role'), win: drag('knife', 'role'), or: drag('role', 'knife') },
});

// The right thing, only tapped, and one dish of two count without a puzzled face.
solve({
  LevelPell5_99: { costly: 'silently', win: [tap('pear'), atOnce(hold('pear', 0.5), hold('pudding', 0.5))] },
  LevelPell5_125: { costly: 'silently', win: [tap('joLab'), drag('joLab', 'collider/0')] },
  LevelPell5_151: { costly: 'silently', win: [tap('rightLab'), drag('rightLab', 'rightPos')] },
  LevelPell5_155: { costly: 'silently', win: [tap('waterLab'), drag('waterLab', 'bucket')] },
});
