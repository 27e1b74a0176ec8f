import { drag, hold, inTurn, rub, shake, tap, tilt, wait } from '../../engine/testing/play.ts';
import { solve } from '../../level/testing/solve.ts';

const press = (...keys: string[]) => inTurn(...keys.map(key => tap(key)));
const times = (count: number, key: string) => press(...Array<string>(count).fill(key));

/** Keeps a bird in the air: so many taps, and after each so many seconds. */
const flap = (times: number, pause: number) =>
  inTurn(...Array.from({ length: times }, () => inTurn(tap([0, 0]), wait(pause - 0.08))));

solve({
  LevelSorrel17_1: { wrong: tap('bt'), win: [drag('bt', [-120, 90]), drag('fire', 'rocket')] },
  LevelSorrel17_3: { wrong: tap('door1'), win: [drag([-20, 200], [-340, 0]), tap('door2')] },
  LevelSorrel17_5: { wrong: drag('car1', 'parkinglot'), win: [drag('car2', [190, -330]), drag('car1', 'parkinglot')] },
  LevelSorrel17_6: { wrong: press('add', 'add', 'ok'), win: press('clear', 'ok') },
  LevelSorrel17_7: { wrong: tap('cover'), win: [drag('cover', [-120, 90]), tap('rightEgg')] },
  LevelSorrel17_11: { wrong: drag('net', 'basketball'), win: [tilt('head'), tilt('head'), tilt('head')] },
  LevelSorrel17_14: { wrong: [times(9, 'add'), tap('ok')], win: [tap('clear'), times(5, 'add'), tap('ok')] },
  LevelSorrel17_17: { wrong: tap('shark'), win: drag('airplane', [286, 0]) },
  LevelSorrel17_18: { wrong: tap('rooster'), win: drag('sunNode', 'checkNode') },
  LevelSorrel17_20: { wrong: drag('stone', 'ox'), win: drag('grass', 'checkNode') },
  LevelSorrel17_22: { wrong: tap('A'), win: tap('C') },
  LevelSorrel17_23: { wrong: tap('animal'), win: drag('horn', 'animal/Node') },
  LevelSorrel17_24: { wrong: tap('D'), win: tap('C') },
  LevelSorrel17_25: { wrong: tap('cap2'), win: rub('cap2') },
  LevelSorrel17_26: { wrong: tap('ring'), win: drag('lip', 'frog') },
  LevelSorrel17_27: { wrong: tap('fish1'), win: shake() },
  LevelSorrel17_28: { wrong: tap('cloud'), win: [drag('cloud', [280, -460]), tap('apple2')] },
  LevelSorrel17_30: { wrong: tap('airplane'), win: tap('baby') },
  LevelSorrel17_31: { wrong: drag('meat', [-20, 20]), win: drag('meat', 'fire') },
  LevelSorrel17_32: { wrong: tap('rocket'), win: drag('boy', 'globe') },
  LevelSorrel17_35: {
    wrong: [times(5, 'add'), tap('ok')],
    win: [drag([-150, 165], [200, 0]), tap('clear'), times(8, 'add'), tap('ok')],
  },
  LevelSorrel17_36: { wrong: press('add', 'add', 'ok'), win: press('clear', 'add', 'ok') },
  LevelSorrel17_38: { wrong: tap('pumkin'), win: tap('cabbage') },
  LevelSorrel17_42: { wrong: tap('door'), win: drag('key', 'lock') },
  LevelSorrel17_43: { wrong: tap('letters'), win: tap('circle') },
  LevelSorrel17_46: { wrong: tap([0, 0]), win: [flap(1, 0.7), flap(15, 0.5)] },
  LevelSorrel17_47: { wrong: press('add', 'add', 'ok'), win: [tap('clear'), times(4, 'add'), tap('ok')] },
  LevelSorrel17_50: { wrong: tap('paper'), win: tap('sticker') },
  LevelSorrel17_51: { wrong: tap('shell'), win: [drag('conch2', 'eyeNode1'), drag('conch3', 'eyeNode2')] },
  LevelSorrel17_54: { wrong: tap('mainLayer/match'), win: tilt('head') },
  LevelSorrel17_56: {
    wrong: tap('apple'),
    win: ['nail', 'rabbit', 'conch1', 'apple', 'candy', 'carrot', 'title'].map(thing => drag('hole', thing)),
  },
  LevelSorrel17_60: { wrong: tap([0, 0]), win: [flap(5, 0.2), flap(15, 0.5)] },
  LevelSorrel17_61: { wrong: flap(12, 0.4), win: tap([0, 0]) },
  LevelSorrel17_62: { wrong: tap([0, 0]), win: [drag('fish', [460, 120]), tap([0, 0])] },
  LevelSorrel17_63: { wrong: tap([0, 0]), win: [flap(1, 0.6), flap(9, 0.42)] },
  LevelSorrel17_75: {
    wrong: tap('btClose'),
    win: [tap('btOpen'), press(...Array.from({ length: 9 }, (_, index) => `light${index + 1}`))],
  },
  LevelSorrel17_80: { wrong: tap('pic3'), win: tap('pic5') },
  LevelSorrel17_81: { wrong: drag('cheese', 'germ'), win: [drag('germ', [275, 0]), tap('sandwich')] },
  LevelSorrel17_88: { wrong: tap('man'), win: tilt('head') },
  LevelSorrel17_90: { wrong: tap('pic2'), win: tap('pic4') },
  LevelSorrel17_92: { wrong: tap('sandglass'), win: [tilt('head'), hold('sandglass', 1.8)] },
  LevelSorrel17_93: { wrong: press('key1', 'ok'), win: press('clear', 'key1', 'key2', 'ok') },
  LevelSorrel17_99: { wrong: tap('map'), win: tap('text2') },
  LevelSorrel17_109: { wrong: drag([0, -20], [0, 100]), win: drag('ground', [0, -280]) },
  LevelSorrel17_110: { wrong: tap('B'), win: [drag('cloud1', [-260, 0]), tap('plane')] },
  LevelSorrel17_113: { wrong: tap('mouse'), win: drag('snowman', 'hole2_1') },
  LevelSorrel17_114: {
    wrong: [drag('fish', 'fire'), wait(5)],
    win: [drag('fish', 'fire'), wait(2.5), drag('fish', 'cat')],
  },
  LevelSorrel17_116: { wrong: drag('umbrella', [-20, -20]), win: drag('umbrella', 'man') },
  LevelSorrel17_120: { wrong: tap([200, -300]), win: hold('man', 2.3) },
  LevelSorrel17_125: { wrong: drag('mushroom', 'boy'), win: drag('mushroom', 'mouse') },
  LevelSorrel17_128: { wrong: tap('boy'), win: [tap('fin3'), wait(0.3), drag('dolphin', 'boy')] },
  LevelSorrel17_132: {
    wrong: [times(7, 'add'), tap('ok')],
    win: [drag('teeth', [190, 150]), press('clear', 'add', 'add', 'ok')],
  },
  LevelSorrel17_322: { wrong: tap('ok'), win: tap('circle') },
  LevelSorrel17_325: { wrong: tap('bt'), win: [tap('bt'), drag('tortoise', [480, 0])] },
  LevelSorrel17_357: { wrong: drag('man', 'boy1'), win: tilt('left') },
});
