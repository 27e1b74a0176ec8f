import { expect, test, vi } from 'vitest';
import { Label } from '../../engine/label.ts';
import { nodeAt } from '../../engine/scenes.ts';
import {
  atOnce,
  drag,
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
import { count, enter, write } from '../../level/testing/handIn.ts';
import { openLevel } from '../../level/testing/openLevel.ts';
import { solve } from '../../level/testing/solve.ts';
import { Platform } from '../../utils/Platform.ts';

/** The day on which the tests run, as a code of four digits. */
const today = new Date().toLocaleDateString('en-US', { month: '2-digit', day: '2-digit' }).replace('/', '');

solve({
  LevelSorrel7_1: { wrong: tap('father'), win: tap('title1'), or: drag('champion', 'plank') },
  LevelSorrel7_2: {
    wrong: drag('horn', 'boyCheckNode'),
    win: tap('girlCheckNode'),
    or: drag('girlCheckNode', [-140, 0]),
  },
  LevelSorrel7_3: { wrong: tilt('right'), win: atOnce(hold('envelope', 1), inTurn(wait(0.2), tilt('right'))) },
  LevelSorrel7_4: { wrong: [tap('icon'), enter('5555')], win: [tap([140, -155]), enter(today)] },
  LevelSorrel7_8: { wrong: tap('man'), win: [drag('title2', 'fishhook'), drag('fish', 'man')] },
  LevelSorrel7_11: { wrong: tap('tv'), win: tap('boot'), or: [drag('card', 'tv'), tap('boot')] },
  LevelSorrel7_12: {
    wrong: drag('cup', 'girlCheckNode'),
    win: [drag('watermelon', 'boyCheckNode'), wait(0.5), drag('cup', 'girlCheckNode')],
    or: [
      drag('banana', 'boyCheckNode'),
      wait(2),
      drag('watermelon', 'boyCheckNode'),
      wait(0.5),
      drag('cup', 'girlCheckNode'),
    ],
  },
  LevelSorrel7_13: { wrong: write('025'), win: [drag('cup1', 'cup2'), write('520')] },
  LevelSorrel7_14: { wrong: drag('desk', 'boy'), win: drag('title2', 'text') },
  LevelSorrel7_15: { wrong: drag('medicine1', 'boy'), win: tap('mouthCheckNode') },
  LevelSorrel7_16: {
    wrong: drag('icecream', 'man'),
    win: [drag('icecream', 'dog'), wait(0.7), drag('icecream', 'man')],
  },
  LevelSorrel7_17: { wrong: drag('curtain', [80, 0]), win: [spread('manCheckNode'), write('非礼勿视')] },
  LevelSorrel7_18: {
    wrong: drag('pillow', [0, 160]),
    win: [atOnce(drag('pillow', [0, 160]), drag([160, -120], [0, 160])), write('我喜欢你')],
  },
  LevelSorrel7_19: { wrong: tap('money1'), win: tap('money2') },
  LevelSorrel7_20: {
    wrong: drag('photo1', 'box'),
    win: [
      ...['photo2', 'photo3', 'photo4'].map(photo => drag(photo, 'box')),
      drag([100, 290], [-330, 0]),
      drag('photo5', 'box'),
    ],
  },
  LevelSorrel7_21: { wrong: drag('chameleon', 'cockroach'), win: drag('chameleon', 'girlCheckNode') },
  LevelSorrel7_22: { wrong: drag('quilt', [0, -30]), win: drag('quilt', [0, -120]) },
  LevelSorrel7_23: { wrong: drag('clothes', [0, 200]), win: turn('hand1', -62) },
  LevelSorrel7_24: { wrong: tap('table'), win: [spread('headCheckNode'), count(7)] },
  LevelSorrel7_25: { wrong: tap('switchSpr'), win: drag('chest', [0, 120]) },
  LevelSorrel7_26: {
    wrong: drag('faceCheckNode', [0, -80]),
    win: drag('faceCheckNode', 'water'),
    or: drag('water', [0, 200]),
  },
  LevelSorrel7_27: { wrong: turn('pionter', 90), win: turn('pionter', 45) },
  LevelSorrel7_44: { wrong: drag('girl', 'thief'), win: drag('girl', 'car') },
  LevelSorrel7_45: { wrong: tap('boyFlag'), win: tap('girlFlag'), or: drag('girl', 'doorCheckNode') },
  LevelSorrel7_46: { wrong: tap('wolf'), win: drag('glasses', 'eyeCheckNode'), or: drag('glasses', [-232, 56]) },
  LevelSorrel7_47: { wrong: tap('skirt'), win: drag('skirt', [-250, 0]), or: drag('skirt', [100, 0]) },
  LevelSorrel7_51: { wrong: tap('girl1'), win: drag('poison', 'girl1') },
  LevelSorrel7_52: {
    wrong: drag('fishhook', 'boy'),
    win: [drag('hammer', 'fishhook'), drag('fishhook', 'boyCheckNode')],
    or: [drag('fishhook', 'hammer'), drag('fishhook', 'boy')],
  },
  LevelSorrel7_53: {
    wrong: drag('girl', 'water'),
    win: [...['fish1', 'fish2', 'fish3', 'fish4'].map(fish => drag(fish, 'water')), taps(5, 'timepiece')],
    or: [drag('hand', [0, -40]), ...['fish1', 'fish2', 'fish3', 'fish4'].map(fish => drag(fish, 'water'))],
  },
  LevelSorrel7_54: { wrong: tap('people1'), win: drag([250, -15], [-250, 0]) },
  LevelSorrel7_55: { wrong: tap('man'), win: pinch('pool') },
  LevelSorrel7_56: { wrong: drag('worm', 'boyCheckNode'), win: drag('shuttleecock', 'boyCheckNode') },
  LevelSorrel7_57: {
    wrong: drag('quickcloud', 'boy'),
    win: ['cloud1', 'cloud2', 'cloud3', 'cloud4'].map(cloud => drag(cloud, 'cloudCheckNode')),
  },
  LevelSorrel7_58: {
    wrong: tap('girl1'),
    win: [drag('point', 'key'), drag('key', 'lock')],
    or: [drag('point', 'key'), drag('key', 'boy')],
  },
  LevelSorrel7_59: {
    wrong: tap('girl'),
    win: [drag('stone', [-150, -10]), ...['firefly1', 'firefly2', 'firefly3'].map(firefly => drag(firefly, 'girl'))],
  },
  LevelSorrel7_60: {
    wrong: tap('headdress1'),
    win: [drag('headdress1', [60, 220]), drag('heart1', 'body2')],
    or: [drag('headdress2', [-60, 220]), drag('heart2', 'headdress1')],
  },
  LevelSorrel7_91: { wrong: tap('ghost'), win: drag('girl', [0, -90]) },
  LevelSorrel7_92: {
    wrong: tap('pumpkin'),
    win: [turn('water', 32), drag('head', [-90, 0])],
    or: [drag('head', [165, 0]), drag('head', [-90, 0])],
  },
  LevelSorrel7_93: {
    wrong: tap('curtain'),
    win: [drag('hand', [90, 0]), tap('gesture')],
    or: [drag('boy', [90, 0]), drag('gesture', 'ghost')],
  },
  LevelSorrel7_94: {
    wrong: tap('girl1'),
    win: [drag('hat', [0, 150]), drag('candy', 'baby')],
    or: [drag('hat', [0, 150]), drag('baby', 'candy')],
  },
  LevelSorrel7_95: { wrong: drag('trophy1', 'girl'), win: drag('door', [180, 0]) },
  LevelSorrel7_96: {
    wrong: tap([-200, -90]),
    playsOut: 0.9,
    win: [tap('flashlightCheckNode'), drag('boyCheckNode', [0, 90]), drag('boyCheckNode', [0, 90])],
    or: drag('flashlight', 'head'),
  },
  LevelSorrel7_97: {
    wrong: drag('bottle', 'boy'),
    win: [drag('bottle', 'girl'), wait(0.6), drag('bottle', 'boy')],
  },
  LevelSorrel7_98: {
    costly: true,
    wrong: [tap('secondDoor'), drag('tissue', 'firstDoor')],
    win: [tap('firstDoor'), tap('secondDoor'), drag('tissue', 'ghostHand')],
  },
  LevelSorrel7_99: {
    wrong: drag('pumpkin', 'headCheckNode_1'),
    win: [drag('pumpkin', 'headCheckNode_2'), tap('pumpkin')],
    or: [drag('pumpkin', 'headCheckNode_2'), drag([205, -180], 'girl')],
  },
  LevelSorrel7_100: {
    wrong: drag('belt', 'box'),
    win: [drag('spring', 'box'), drag('belt', 'box'), drag('box', 'girl')],
  },
  LevelSorrel7_121: { wrong: tap('figure1'), win: drag('figure4_2', [0, 260]), or: drag('figure4_2', [0, -90]) },
  LevelSorrel7_122: { wrong: tap('figure'), win: [drag('clothes', [0, 160]), drag('headset', 'girl')] },
  LevelSorrel7_123: { wrong: drag('oldman', 'closestool'), win: drag('portal2', 'checkNode') },
  LevelSorrel7_124: { wrong: drag('birdHead', 'bird'), win: drag('birdHead', [207, 300]) },
  LevelSorrel7_125: { wrong: [tap('door1'), drag('girl1', [0, -225])], win: [tap('door2'), drag('boy', 'doorBG2')] },
  LevelSorrel7_126: {
    wrong: tap('head'),
    win: [shake(), wait(1), drag('toothpick', 'body')],
    or: [rub('box'), wait(1), drag('toothpick', 'body')],
  },
  LevelSorrel7_127: { wrong: drag('paper', 'monster'), win: [drag('tape', 'paper'), drag('paper', 'monster')] },
  LevelSorrel7_128: {
    wrong: drag('clothes1', 'girl'),
    win: atOnce(drag('scissors', 'man'), drag([130, -317], [65, 270])),
  },
  LevelSorrel7_129: {
    wrong: drag('camera1', 'monster'),
    win: [drag('monster', 'boyCheckNode'), taps(5, 'camera1')],
    or: [taps(5, 'camera1'), drag('base', 'monster')],
  },
  LevelSorrel7_130: {
    wrong: tap('door'),
    win: [drag('bag', [0, 60]), drag([-40, -365], 'teacher'), tap('door')],
    or: [drag('bag', [0, 60]), drag([-40, -365], 'teacher'), drag('girl', 'door')],
  },
  LevelSorrel7_147: {
    wrong: drag('bottle', 'word'),
    win: [
      drag('pen', 'word'),
      wait(2),
      tilt('left'),
      wait(0.5),
      drag('match', 'box2'),
      drag('match', 'bottle'),
      drag('bottle', 'word'),
    ],
  },
  LevelSorrel7_149: { wrong: tap('goods4'), win: [drag('goods3', [-160, 0]), tap('score')] },
  LevelSorrel7_151: {
    wrong: drag('disturb1', 'boy'),
    win: [tap('bt'), drag('electricity', [300, -185])],
    or: [drag('door', [-150, 0]), drag('electricity', 'boy')],
  },
  LevelSorrel7_152: {
    wrong: drag('scissor', 'baby'),
    win: [drag('scissor', 'milk'), drag('drug', 'milk'), drag('milk', 'baby')],
    or: [drag('drug', 'baby'), wait(1.5), drag('scissor', 'milk'), drag('milk', 'drug'), tap('bubble')],
  },
});

solve({
  // Too heavy for one finger, the pillow is still the right thing to touch.
  LevelSorrel7_18: { costly: 'silently', win: [tap('pillow'), drag('pillow', [0, 160]), write('我喜欢你')] },
  // Whoever pulls at the fox's tail has her as well.
  LevelSorrel7_121: { win: drag('tail', [100, 0]) },
  // The carton is still closed.
  LevelSorrel7_152: {
    costly: 'silently',
    win: [drag('drug', 'milk'), wait(0.2), drag('scissor', 'milk'), drag('drug', 'milk'), drag('milk', 'baby')],
  },
});

test('LevelSorrel7_1 puts a player who keeps pressing on the wheel, by name', async () => {
  const userInfo = { nickName: '小明', avatarUrl: 'https://avatars.example/1.png' };
  vi.spyOn(Platform, 'getUserInfo').mockReturnValue({ userInfo });
  const level = await openLevel('LevelSorrel7_1');
  const name = () => nodeAt('nameLabel')!.get(Label)!.text;
  await play(tap('bt'), wait(2));
  expect([name(), level.loseTime]).toEqual(['大黄', 1]);
  await play(hold('bt', 1.6), wait(2));
  expect([name(), level.loseTime]).toEqual(['小明', 2]);
});

test('in LevelSorrel7_3 nothing more can happen to the letter while it slides', async () => {
  const level = await openLevel('LevelSorrel7_3');
  await play(tilt('right'), tilt('upright'), tilt('right'), wait(1));
  expect(level.loseTime).toBe(1);
});

test('in LevelSorrel7_53 a finger that slips on the sundial makes no night', async () => {
  const level = await openLevel('LevelSorrel7_53');
  await play(drag('timepiece', [0, -25]), wait(1.5));
  expect([nodeAt('sun')?.active, level.loseTime]).toEqual([true, 1]);
});

test('in LevelSorrel7_94 the sweet doesn’t answer as long as nobody sees it', async () => {
  const level = await openLevel('LevelSorrel7_94');
  const face = vi.spyOn(level, 'showErrorSprite');
  await play(drag('baby', 'hat'));
  expect(face).toHaveBeenCalledOnce();
});
