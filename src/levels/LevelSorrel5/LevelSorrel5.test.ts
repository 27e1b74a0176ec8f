import { expect, test, vi } from 'vitest';
import { hideEgg } from '../../core/eggs.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { minus } from '../../engine/geometry.ts';
import { Sprite } from '../../engine/sprite.ts';
import { meanwhile } from '../../engine/testing/meanwhile.ts';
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
import { count, enter } from '../../level/testing/handIn.ts';
import { openLevel } from '../../level/testing/openLevel.ts';
import { solve } from '../../level/testing/solve.ts';
import { strokes, toAndFro } from '../../level/testing/things.ts';
import { AdUtils } from '../../utils/AdUtils.ts';
import type { PocketSearch } from './PocketSearch.ts';

/** Whatever is to be found has to be framed rather exactly. */
const searching = {
  wrong: tap('girl'),
  beside: 12,
  win: drag('point', ['mask/1', 'mask/2', 'mask/3', 'mask/4'], 3),
};

/** The button lies beyond the edge. Then whom it lets the light pass over comes back into sight, and is the answer. */
const scanning = (suspect: string) => [tap(suspect), drag([0, 250], [-250, 0]), tap('bt'), wait(2)];

/** On a keypad that judges the last key at once. */
const dial = (digits: string) => [...digits].map(digit => tap(`key${digit}`));

solve({
  LevelSorrel5_5: {
    wrong: drag('scissors', 'clotheNode'),
    win: drag('scissors', 'checkNode'),
    or: drag('checkNode', 'scissors'),
  },
  LevelSorrel5_6: { wrong: drag('tshirt', 'girl'), win: drag('tshirt', 'title2'), or: drag('title2', 'tshirt') },
  LevelSorrel5_8: {
    wrong: [shake(), wait(1.1), tap([0, 80])],
    win: [shake(), wait(1.1), tap('diamond')],
    or: [rub('girl2'), wait(1.1), drag('diamond', [0, -190])],
  },
  LevelSorrel5_9: { wrong: tap('girl2'), win: [drag([0, 250], [280, 0]), tap('girl4')] },
  LevelSorrel5_10: { wrong: tap('girl'), win: drag('scarf', 'girl'), or: drag('girl', 'scarf') },
  LevelSorrel5_15: { wrong: drag('boy', [-60, 0]), win: drag('thread', 'grandma'), or: drag('boy', 'grandma') },
  LevelSorrel5_26: {
    costly: 'silently',
    wrong: drag('axe', 'door'),
    win: [drag('magnet', 'keyCheckNode'), wait(1), drag('key', 'doorCheckNode')],
  },
  LevelSorrel5_27: { wrong: tap('girl'), win: drag('candy', 'girl') },
  LevelSorrel5_33: { wrong: tap([0, 80]), win: [drag('icon', [0, -170]), tap([0, 80])] },
  LevelSorrel5_36: { wrong: drag('clothe1', 'girl'), win: drag('smallClothe', 'girl') },
  LevelSorrel5_37: { wrong: drag('clock', 'girl'), win: drag('microphone', 'girl') },
  LevelSorrel5_38: { wrong: tap('checkNode'), win: drag('checkNode', [0, 90]), or: drag('cover', [0, 90]) },
  LevelSorrel5_39: {
    wrong: drag('boyNode', 'house'),
    win: [drag('footNode', [0, 90]), wait(0.3), drag('boy3_1', 'house')],
    or: [drag('boy3_1', [0, -100]), wait(0.4), drag('footNode', 'house')],
  },
  LevelSorrel5_40: {
    costly: 'silently',
    wrong: tap('card3'),
    win: [drag('money', 'eyeNode'), wait(0.3), tap('card4'), tap('card2')],
  },
  LevelSorrel5_41: { wrong: tap('car'), win: [tap('passwordNode'), enter('172')] },
  LevelSorrel5_42: { wrong: tap('girl2'), win: [drag('cloud1', 'cloud2'), tap('girl2')] },
  LevelSorrel5_43: { wrong: drag('milk', [0, 100]), win: drag('trousers', [130, 0]), or: drag('trousers', [0, -100]) },
  LevelSorrel5_44: { wrong: tap('board'), win: spread('board', 60, 160), or: pinch('board') },
  LevelSorrel5_45: { wrong: drag('egg', 'curtain'), win: drag('curtain', [0, 120]) },
  LevelSorrel5_34: { wrong: drag('clothe1', 'girl'), win: [drag([0, 250], [-300, 0]), drag('clothe4', 'girl')] },
  LevelSorrel5_50: {
    wrong: drag('handkerchief', 'boy'),
    win: drag('handkerchief', ['faceNode', ...toAndFro(7)], 2),
    or: rub('faceNode'),
  },
  LevelSorrel5_56: {
    wrong: [...'110110'].map(key => tap(`key${key}`)),
    win: hold('homeNode', 1.6),
  },
  LevelSorrel5_60: { wrong: drag('prop2', 'wire'), win: drag('prop1', 'wire') },
  LevelSorrel5_61: { wrong: drag('remote', 'tv'), win: drag('tv', toAndFro(7), 0.7) },
  LevelSorrel5_62: { wrong: dial('1234'), win: dial('8669') },
  LevelSorrel5_63: { wrong: tap('man'), win: shake(), or: drag('apple', 'mouth') },
  LevelSorrel5_64: { wrong: drag('nought1', [0, 200]), win: drag('nought1', 'free') },
  LevelSorrel5_65: {
    wrong: drag('hammer', 'watermelon'),
    win: [tap('head'), wait(0.4), tap('head')],
    or: [drag('watermelon', 'head'), wait(0.4), drag('watermelon', 'head')],
  },
  LevelSorrel5_66: { wrong: tap('bt1'), win: rub('lampNode', 3) },
  LevelSorrel5_67: { wrong: drag('pants', [0, 200]), win: rub('pants', 3), or: shake() },
  LevelSorrel5_68: { wrong: tap('cat'), win: drag('signal', 'foot'), or: drag('cat', 'signal') },
  LevelSorrel5_70: { wrong: tap('man'), win: tap('rabbit') },
  LevelSorrel5_73: { wrong: drag('hammer', 'door'), win: shake(), or: rub('door') },
  LevelSorrel5_74: { wrong: drag('clothe', [150, 0]), win: drag('pole', [0, 290]), or: drag('pole', [0, -390]) },
  LevelSorrel5_75: { wrong: dial('123456'), win: [drag([250, 0], [-300, 0]), tap('plug')] },
  LevelSorrel5_76: { wrong: drag('bun2', 'full'), win: drag('bun2', 'plate'), or: drag('hungry', 'bun0') },
  LevelSorrel5_79: { wrong: tap('controller'), win: drag('title2', 'monitor') },
  LevelSorrel5_83: {
    wrong: tap('bt1'),
    win: [taps(5, 'frame1'), wait(1), tap('hand')],
    or: [drag('tail', [0, -60]), wait(1), tap('hand')],
  },
  LevelSorrel5_84: { wrong: tap('boy'), win: drag('men', 'female') },
  LevelSorrel5_87: {
    wrong: drag('role_4', 'role_2'),
    win: [drag('role_1', 'collider'), wait(0.2), drag('role_2', 'collider')],
    or: drag('plank_1', [-100, 0]),
  },
  LevelSorrel5_88: { wrong: tap('tv'), win: drag('title', [0, -470]) },
  LevelSorrel5_92: { wrong: drag('man', 'girl'), win: drag('sign', 'girl'), or: drag('sign', [-120, 0]) },
  LevelSorrel5_95: { wrong: count(12), win: [taps(4, 'door'), count(13)] },
  LevelSorrel5_98: { wrong: drag('eather', 'tv'), win: tap('checkNode') },
  LevelSorrel5_101: { wrong: tap('girl'), win: rub('zzz') },
  LevelSorrel5_102: {
    wrong: drag([150, -40], [250, 0]),
    win: [atOnce(drag([150, -40], [250, 0]), drag([150, -140], [250, 0])), tap([-40, -215])],
    or: [atOnce(drag([-100, -60], [250, 0]), drag([100, -100], [250, 0])), tap([-40, -215])],
  },
  LevelSorrel5_111: {
    costly: 'silently',
    wrong: drag('pin', 'door'),
    win: [drag('magnet', 'keyCheckNode'), wait(1), drag('key', 'doorCheckNode')],
  },
  LevelSorrel5_112: {
    wrong: drag('boy3_1', 'house'),
    win: [drag('footNode', [0, 90]), wait(0.3), drag('boy3_1', 'house')],
    // Short enough, he may be pulled by his stilts, too.
    or: [drag('boy3_1', [0, -80]), wait(0.3), drag('footNode', 'house')],
  },
  LevelSorrel5_113: { wrong: [...'111888'].map(key => tap(`key${key}`)), win: taps(6, 'key0') },
  LevelSorrel5_114: {
    wrong: [enter('13800138000'), tap('btNo')],
    win: [strokes(6, 'numCheckNode'), tap('ok')],
    or: [strokes(6, 'numCheckNode'), enter('8765432')],
  },
  LevelSorrel5_116: { wrong: tap('mountain'), win: spread('mountain', 160, 300), or: spread([0, 200], 160, 500) },
  LevelSorrel5_117: { wrong: tap('bed'), win: drag('map', [100, 0]), or: spread('map') },
  LevelSorrel5_119: { wrong: tap('cabinet'), win: taps(5, 'cabinet') },
  LevelSorrel5_120: {
    wrong: drag('stone', 'dog'),
    win: [drag('rope1', 'otherBoy'), tap([150, 110]), tap('boy')],
    or: atOnce(drag([-230, -150], [260, 0]), drag([-230, -50], [260, 0])),
  },
  LevelSorrel5_121: { wrong: tap('girl1'), win: [drag([0, 200], [-300, 0]), tap('girl3')] },
  LevelSorrel5_123: { wrong: tap('girl1'), win: tap('title2') },
  LevelSorrel5_125: {
    wrong: drag('pen', 'leg'),
    win: [drag([0, 250], [-250, 0]), drag('rubber', ['leg', ...toAndFro(10)], 2)],
    or: [drag('girl', [-250, 0]), drag('rubber', ['leg', ...toAndFro(10)], 2)],
  },
  LevelSorrel5_127: { wrong: drag('clothe1', 'girl'), win: [drag([-100, 250], [-300, 0]), tap('bt2'), taps(3, 'bt1')] },
  LevelSorrel5_129: { wrong: drag('dog', 'girl'), win: pinch('girl') },
  LevelSorrel5_131: {
    costly: 'silently',
    wrong: tap('girl1'),
    win: [drag('skirt1', [-170, 0]), drag('skirt2', [170, 0])],
    or: [drag('skirt1', [0, 190]), drag('skirt2', [100, 0])],
  },
  LevelSorrel5_133: {
    wrong: drag('ax', 'girl'),
    win: [drag('mopCheckNode', 'hair'), drag('coat', [-200, -345]), drag('pants', [-230, -100])],
  },
  LevelSorrel5_134: {
    wrong: drag('pen', 'skirtCheckNode'),
    win: drag('scissors', 'skirtCheckNode'),
    // She herself is in the way of a finger that looks round the shop.
    or: [drag('girl', [200, 0]), drag('lighter', 'skirtCheckNode')],
  },
  LevelSorrel5_145: { wrong: tap('girl'), win: tap('text2') },
  LevelSorrel5_146: {
    wrong: drag('coat', [-290, 0]),
    win: atOnce(drag([100, -100], [-290, 0]), drag([150, -100], [-290, 0])),
    or: atOnce(drag([100, -100], [0, 190]), drag([150, -100], [0, 190])),
  },
  LevelSorrel5_148: { wrong: drag('arrow', [-100, 0]), win: drag('arrowCheckNode', 'bt') },
  LevelSorrel5_149: {
    wrong: tap([5, -80]),
    win: [drag([5, -80], [0, 200]), drag([-185, -80], [0, 200]), drag([190, -80], [0, 200]), tap([5, 120])],
  },
  LevelSorrel5_150: { costly: true, wrong: taps(3, 'door2'), win: [taps(3, 'door1'), wait(0.5), taps(3, 'door2')] },
  LevelSorrel5_151: { wrong: drag('money', 'ice'), win: drag('money', 'eyeNode'), or: drag('feces2', 'eyeNode') },
  LevelSorrel5_154: {
    wrong: tap('man'),
    win: [strokes(10, 'bag'), wait(1.2), taps(5, 'box'), drag('eraser', ['skirt', ...toAndFro(10)], 2)],
    or: [drag('caseEnd', [0, 80]), wait(1.2), drag('box', [80, 0]), drag('eraser', ['skirt', ...toAndFro(10)], 2)],
  },
  LevelSorrel5_155: { wrong: tap('boy'), win: [drag('paper', [0, 60]), wait(0.7), drag('paper', [0, -60])] },
  LevelSorrel5_156: {
    wrong: tap('bt1'),
    win: atOnce(drag([-50, 0], [-140, 0]), drag([50, 0], [-140, 0])),
    or: atOnce(drag([-50, 0], [140, 0]), drag([50, 0], [140, 0])),
  },
  LevelSorrel5_158: {
    wrong: tap('bt2'),
    win: spread('curtain'),
    or: [drag('curtain', [-100, 0]), drag('curtain', [100, 0])],
  },
  LevelSorrel5_162: {
    wrong: drag('rubbish1', 'girl'),
    win: ['title2', 'rubbish1', 'rubbish2', 'rubbish3', 'rubbish4'].map(piece => drag(piece, 'trash')),
  },
  LevelSorrel5_164: { wrong: tap('pigCheckNode'), win: hold('pigCheckNode', 1.6), or: rub('pigCheckNode') },
  LevelSorrel5_168: { wrong: count(1), win: count(9) },
  LevelSorrel5_169: {
    wrong: tap('bear1'),
    win: [hold('bear1', 1.6), tap('copyBt')],
    or: [hold('bear1', 1.6), drag('copyBt', [300, 0])],
  },
  LevelSorrel5_170: { wrong: drag('leaf', 'dog'), win: tap('circle'), or: drag('circle', [-200, 0]) },
  LevelSorrel5_171: { wrong: tap('boy'), win: drag('house2', [80, 0]), or: tap([-30, 226]) },
  LevelSorrel5_172: { wrong: drag('axe', 'bottle'), win: pinch('bottle') },
  LevelSorrel5_173: {
    wrong: tap('car'),
    win: [drag('hole', 'axe'), drag('hole', 'car'), wait(0.5), drag('hole', 'title')],
  },
  LevelSorrel5_174: {
    wrong: drag('clock', 'ghost'),
    win: drag('clock', 'windowSpr'),
    or: drag('clock', 'sunshine'),
  },
  LevelSorrel5_175: { wrong: tap('lamp1'), win: drag([-110, 200], [330, 0]) },
  LevelSorrel5_176: { wrong: tap('bt'), win: hold('bt', 1.6) },
  LevelSorrel5_177: { wrong: tap('windowSpr'), win: [drag([-200, 200], [260, 0]), drag('curtain', 'windowCheckNode')] },
  LevelSorrel5_178: { wrong: tap('boy'), win: [tap('password'), enter('0499')] },
  LevelSorrel5_179: {
    wrong: tap('starCheckNode'),
    win: drag('starCheckNode', [150, 0]),
    or: drag('starCheckNode', [0, -150]),
  },
  LevelSorrel5_180: {
    wrong: tap('btOK'),
    win: hold('btRight', 4),
    or: [drag([-200, 200], [250, 0]), drag([-200, 200], [250, 0])],
  },
  LevelSorrel5_181: { wrong: tap('couple'), win: drag('sleep', 'fenceNode') },
  LevelSorrel5_183: { wrong: tap('desk'), win: drag('hairDesk', 'hairMan') },
  LevelSorrel5_184: { wrong: drag('bt', 'light'), win: drag('sydney', 'light') },
  LevelSorrel5_186: { wrong: drag('man', 'door'), win: rub('signCheckNode') },
  LevelSorrel5_187: { wrong: tap('stickers'), win: drag('painting', 'windowSpr'), or: drag('quilt', 'windowSpr') },
  LevelSorrel5_189: { wrong: tap('cake'), win: atOnce(hold('fireNode1', 0.4), hold('fireNode2', 0.4)) },
  LevelSorrel5_191: {
    wrong: tap([130, -240]),
    win: [atOnce(drag([80, 0], [0, 200]), drag([190, 0], [0, 200])), tap('girl')],
    or: [atOnce(drag([80, 0], [-300, 0]), drag([190, 0], [-300, 0])), tap('girl')],
  },
  LevelSorrel5_192: {
    // The word can be taken off the wheel again, and comes back from beyond the edge.
    wrong: [drag('title2', 'turntable'), drag('title2', [-600, 100]), tap([190, -200])],
    win: [drag('title2', 'turntable'), tap([190, -200]), wait(1.6)],
  },
  LevelSorrel5_195: {
    wrong: tap('light1'),
    win: [drag([0, 200], [330, 0]), tap('outletNode'), wait(0.4)],
    or: [drag('faceNode', [330, 0]), tap('outletNode'), wait(0.4)],
  },
  LevelSorrel5_207: { wrong: tap('checkNode_1'), win: atOnce(hold('checkNode_1', 0.4), hold('checkNode_2', 0.4)) },
  LevelSorrel5_209: { wrong: tap('theif'), win: [drag('phoneCheckNode', [0, 90]), enter('110')] },
  LevelSorrel5_212: { wrong: drag('boyCheckNode', 'girl'), win: rub('boyCheckNode') },
  LevelSorrel5_214: { wrong: tap('girl'), win: taps(5, 'manCheckNode'), or: rub('manCheckNode') },
  LevelSorrel5_215: {
    wrong: tap('girl'),
    win: drag([0, 200], [370, 0]),
    or: [drag([0, 200], [165, 0]), drag('towel', 'girl')],
  },
  LevelSorrel5_216: {
    wrong: drag('girl', 'clothes1'),
    win: atOnce(hold('clothes1', 0.4), hold('clothes2', 0.4)),
    or: [drag('clothes2', 'figure'), drag('clothes1', 'figure')],
  },
  LevelSorrel5_218: {
    wrong: drag('fire', 'envelope'),
    win: atOnce(hold('envelope', 1), inTurn(wait(0.2), tilt('right'))),
    or: [tilt('right'), tilt('upright'), wait(0.5), atOnce(hold('envelope', 1), inTurn(wait(0.2), tilt('right')))],
  },
  LevelSorrel5_219: {
    wrong: tap('girl'),
    win: [drag('cloud2', 'cloud1'), atOnce(drag([-205, -80], [200, 0]), drag([-205, -180], [200, 0]))],
    or: [drag('cloud1', 'cloud2'), drag('cloud3', [-200, 0])],
  },
  LevelSorrel5_220: { wrong: drag('door1', [90, 0]), win: taps(5, 'door3') },
  LevelSorrel5_221: {
    wrong: tap('man'),
    win: [
      drag([0, 200], [330, 0]),
      ...['potato1', 'potato2', 'potato3'].flatMap(potato => [drag(potato, 'man'), wait(0.2)]),
    ],
  },
  LevelSorrel5_222: { wrong: drag('man', 'girl'), win: atOnce(drag('man', [160, 0]), drag('girl', [-160, 0])) },
  LevelSorrel5_223: { wrong: drag('boy', 'girl1'), win: atOnce(hold('girl1', 0.4), hold('girl2', 0.4)) },
  LevelSorrel5_224: { wrong: drag('kiss', 'girl'), win: drag('phone', 'boy') },
  LevelSorrel5_225: {
    wrong: tap([-265, -60]),
    win: [drag('girl', 'boy'), wait(0.2), tap([-265, -60])],
    // A valve is turned.
    or: [drag('girl', 'boy'), wait(0.2), drag([-265, -60], [90, -30])],
  },
  LevelSorrel5_226: {
    wrong: tap('couple'),
    win: [drag('shit1', 'shitCheckNode'), wait(0.2), hold('shit1', 1.3)],
    or: [drag('shit1', 'shitCheckNode'), wait(0.2), taps(3, 'shit1')],
  },
  LevelSorrel5_227: {
    wrong: drag('boy', 'chairCheckNode'),
    win: drag('boy', 'coupleCheckNode'),
    or: drag('boy', [-80, 238]),
  },
  LevelSorrel5_228: {
    wrong: drag('man', 'boyCheckNode'),
    win: [drag('girl2', 'girlCheckNode'), wait(0.3), drag('man', 'boyCheckNode')],
    or: [drag('girl2', 'man'), wait(0.3), drag('man', 'boyCheckNode')],
  },
  LevelSorrel5_229: {
    wrong: drag('man', 'girl2'),
    win: [taps(6, 'leaf'), drag('man', 'girl2')],
    or: [drag('leaf', [0, 40]), drag('girl2', 'man')],
  },
  LevelSorrel5_230: { wrong: drag('slipper', 'man'), win: taps(4, 'apple'), or: drag('slipper', 'apple') },
  LevelSorrel5_232: {
    wrong: tap('girl'),
    win: [tap('btCheckNode'), drag([0, 200], [-330, 0]), drag('flower', 'boyCheckNode')],
    or: [tap([15, 230]), drag([0, 200], [-200, 0]), drag('flower', 'table')],
  },
  LevelSorrel5_233: {
    wrong: drag('man', 'car'),
    win: [drag('umbrella', 'boyCheckNode'), drag('man', 'car')],
    or: [drag('man', 'umbrella'), wait(0.3), drag('girl1', 'man')],
  },
  LevelSorrel5_237: { wrong: drag('sheep', 'girl'), win: drag('zzz', 'girl') },
  LevelSorrel5_242: {
    wrong: tap('bed'),
    win: drag('title2', 'floorCheckNode'),
    or: drag('quilt', 'floorCheckNode'),
  },
  LevelSorrel5_244: { wrong: drag('vip', 'girl'), win: drag('man', [80, 0]), or: drag('girl', [-80, 0]) },
  LevelSorrel5_245: {
    wrong: drag('girl', 'girlCheckNode'),
    win: [
      atOnce(
        drag(
          [120, -185],
          [
            [50, -20],
            [20, -50],
          ],
        ),
        drag(
          [120, -325],
          [
            [-50, 20],
            [-20, 50],
          ],
        ),
      ),
      drag('man', 'boyCheckNode'),
    ],
    or: [turn('man', 90), drag('man', 'boyCheckNode')],
  },
  LevelSorrel5_246: { wrong: drag('man3', 'pocket3'), win: drag('man3', 'pocket2') },
  LevelSorrel5_250: { wrong: tap('cake'), win: [tap('fire2'), tilt('left'), tilt('right')] },
  LevelSorrel5_268: { wrong: tap('box'), win: tilt('head') },
  LevelSorrel5_270: { wrong: tap('girl1'), win: rub('faceCheckNode') },
  LevelSorrel5_271: { wrong: tap('man'), win: strokes(10, 'tshirt'), or: shake() },
  LevelSorrel5_273: { wrong: drag('taxi', 'girl1'), win: drag('bt4', 'busstationCheckNode') },
  LevelSorrel5_275: { wrong: tap('girl2'), win: [drag([0, 200], [-300, 0]), tap('girl4')] },
  LevelSorrel5_252: {
    wrong: drag('flower', 'girl'),
    win: [drag([0, 250], [-340, 0]), drag('chair', [-230, 0]), tap('pillow')],
    or: [drag([0, 250], [-340, 0]), drag('chair', [0, -115]), drag('pillow', [-150, 50])],
  },
  LevelSorrel5_254: { wrong: tap('man'), win: drag('hair', [-150, 250]) },
  LevelSorrel5_257: { wrong: drag('sticker', [0, -90]), win: [drag('girl1', [60, -200]), drag('girl2', [-60, -180])] },
  LevelSorrel5_259: { wrong: drag('clothes1', 'girl'), win: [drag([0, -100], [240, 0]), drag('clothes3', 'girl')] },
  LevelSorrel5_262: { wrong: tap('people'), win: drag('hair', [0, 220]), or: drag('hair', [0, -130]) },
  LevelSorrel5_294: {
    wrong: drag('girl', 'water'),
    win: [drag([-60, -250], [0, 120]), wait(0.2), tap('phone')],
    or: [drag([150, -290], [-150, 0]), wait(0.2), tap('phone')],
  },
  LevelSorrel5_295: {
    wrong: drag('bag', 'girl1'),
    win: spread('girlCheckNode'),
    or: drag('girlCheckNode', [120, 0]),
  },
  LevelSorrel5_298: { wrong: drag('flower', 'word'), win: rub('letterCheckNode') },
  LevelSorrel5_299: {
    wrong: drag('feces', 'girl1'),
    win: [drag('diamond', 'feces'), drag('feces', 'girl1')],
    or: [drag('feces', 'diamond'), drag('feces', 'girl1')],
  },
  LevelSorrel5_300: { wrong: tap('man'), win: drag('baby', [-265, -400]), or: drag('baby', [-110, -690]) },
  LevelSorrel5_301: {
    wrong: tap('girl1'),
    win: [3, 6, 7, 8, 10, 11, 14, 15, 16].map(cell => tap(`circle${cell}`)),
  },
  LevelSorrel5_302: {
    wrong: tap('girl'),
    win: [1, 2, 3, 4].map(piece => drag(`clother${piece}`, 'barrel')),
  },
  LevelSorrel5_303: { wrong: drag('man', 'door'), win: taps(5, 'sign'), or: drag('sign', [120, 0]) },
  LevelSorrel5_305: { wrong: drag('water', 'headCheckNode'), win: drag('clock', 'headCheckNode') },
  LevelSorrel5_306: {
    wrong: drag('chestCheckNode2', [0, -90]),
    win: drag('chestCheckNode1', [0, -90]),
    or: drag('chestCheckNode1', [90, 0]),
  },
  LevelSorrel5_279: {
    wrong: tap('girl2'),
    win: [drag('girl3', 'girl2'), wait(0.3), tap('smallGirl')],
    or: [drag('girl1', 'girl3'), wait(0.3), drag('girl2', 'girl3'), wait(0.3), tap('smallGirl')],
  },
  LevelSorrel5_281: { wrong: tap('brokenSwitch'), win: taps(5, 'bulb') },
  LevelSorrel5_282: { wrong: drag('ink', 'people'), win: pinch('ink'), or: drag('ink', [0, 130]) },
  LevelSorrel5_283: { wrong: tap('curtain'), win: rub('shoesCheckNode') },
  LevelSorrel5_285: { wrong: tap('girl2'), win: drag('point', 'rightCheckNode') },
  LevelSorrel5_287: { wrong: tap('table'), win: drag('brick', 'walnut'), or: drag('walnut', 'brick') },
  LevelSorrel5_290: { wrong: tap('boy'), win: tap('title2') },
  LevelSorrel5_264: { wrong: drag('towel', 'girl1'), win: rub('girlCheckNode_1') },
  LevelSorrel5_265: {
    wrong: tap('table'),
    win: spread('door'),
    or: [drag('man', 'elevator'), wait(0.2), spread('door')],
  },
  LevelSorrel5_267: { wrong: drag('skirt1', [0, -170]), win: drag('skirt2', [0, -170]), or: drag('skirt2', [0, 100]) },
  LevelSorrel5_307: { wrong: tap('bed1'), win: [drag('quilt2', [0, -260]), tap('bed2')] },
  LevelSorrel5_308: {
    costly: 'silently',
    wrong: tap('pants'),
    win: [
      drag('bag', [-110, -60]),
      drag('necklace', [210, 60]),
      drag('pants', [0, -90]),
      drag('money', [140, 0]),
      drag('pants', [200, 0]),
    ],
  },
  LevelSorrel5_309: { wrong: tap('boyCheckNode'), win: rub('waterCheckNode') },
  LevelSorrel5_310: { wrong: drag('screwdriver', 'light'), win: [drag('bed', [220, 0]), tap('bt2')] },
  LevelSorrel5_311: {
    wrong: drag('fanCheckNode1', 'fanCheckNode2'),
    win: atOnce(hold('fanCheckNode1', 0.5), inTurn(wait(0.2), hold('fanCheckNode2', 0.3))),
  },
  LevelSorrel5_312: {
    wrong: tap('couple'),
    win: [atOnce(drag([-60, 0], [0, -130]), drag([60, 0], [0, -130])), rub('footCheckNode')],
  },
  LevelSorrel5_355: { wrong: tap('home'), win: tap('mouthCheckNode') },
  LevelSorrel5_356: { wrong: tap('car'), win: taps(5, 'tyreCheckNode1'), or: hold('tyreCheckNode2', 1.3) },
  LevelSorrel5_357: { wrong: drag('flower', 'girl'), win: rub('titleCheckNode'), or: drag('title2', [0, -300]) },
  LevelSorrel5_362: { wrong: drag('man', [0, -150]), win: spread([-150, -250]), or: pinch([56, -145]) },
  LevelSorrel5_390: searching,
  LevelSorrel5_391: searching,
  LevelSorrel5_392: searching,
  LevelSorrel5_393: searching,
  LevelSorrel5_394: searching,
  LevelSorrel5_440: {
    costly: 'silently',
    wrong: tap('girl1'),
    win: [...scanning('girl2'), tap('ring')],
    or: [...scanning('girl2'), tap('girl2')],
  },
  LevelSorrel5_441: { costly: 'silently', wrong: tap('man2'), win: [...scanning('girl1'), tap('gun')] },
  LevelSorrel5_442: { costly: 'silently', wrong: tap('dog3'), win: [tap('man2'), tap('bt'), wait(2), tap('man2')] },
  LevelSorrel5_443: {
    costly: 'silently',
    wrong: tap('door3'),
    win: [...scanning('girl1'), tap('key')],
    or: [...scanning('girl1'), drag('key', 'door3')],
  },
  LevelSorrel5_444: { costly: 'silently', wrong: tap('girl2'), win: [...scanning('girl1'), tap('girl1')] },
});

// There is another way to get him away from the screen, even for a finger that does not follow his chair.
solve({ LevelSorrel5_155: { win: taps(4, 'firstBackNode') } });
solve({ LevelSorrel5_155: { win: Array.from({ length: 4 }, () => drag('firstBackNode', [90, 0])) } });
solve({ LevelSorrel5_155: { win: Array.from({ length: 4 }, () => drag('boy', [90, 0])) } });
solve({ LevelSorrel5_155: { win: drag('boy', [120, 0]) } });
solve({ LevelSorrel5_76: { win: drag('plate', 'bun2') } });
// They may take the middle in turn, each from its own side.
solve({
  LevelSorrel5_87: {
    win: [drag('role_2', [-90, 0]), wait(0.2), drag('role_1', [60, 0])],
    // Too far, and a little back.
    or: [drag('role_1', 'collider'), wait(0.5), drag('role_1', [-60, 0])],
  },
});

test.each([
  // The two that are pressed are decoys for the fingers that lift.
  [
    'LevelSorrel5_134',
    'LevelCase4_ClickSisterAndMagnifyingGlass',
    [atOnce(hold('girl', 0.1), hold('magnifier', 0.1))],
    2,
  ],
  [
    'LevelSorrel5_151',
    'LevelCase3_AllMundyMerge3To1BigAndContinuousClick',
    ['feces1', 'feces3'].map(pile => drag(pile, 'saucer2')),
    0,
  ],
  ['LevelSorrel5_168', 'LevelCase8_LongPressCow', [hold('cattle', 1.6)], 0],
])('%s hides a companion', async (name, egg, secret, wrongMoves) => {
  const wiveEasterEggWife = vi.fn();
  hideEgg(egg, { isStateOpen: () => true, wiveEasterEggWife });
  const level = await openLevel(name);
  await play(...secret);
  expect(wiveEasterEggWife).toHaveBeenCalledOnce();
  expect([level.loseTime, level.winTime]).toEqual([wrongMoves, 0]);
});

test('Whoever stops with a thing at the edge of the window has found it', async () => {
  const { frame, point, moneyArr } = (await openLevel('LevelSorrel5_390')) as PocketSearch;
  const [coin] = moneyArr;
  const way = minus(coin.worldPoint(), point.worldPoint());
  await play(drag('point', [way.x + 40, way.y]), wait(0.2));
  expect(coin.parent).toBe(frame);
});

test.each(['LevelSorrel5_442'])(
  '%s lets nobody else be chosen, and no button count, while the light passes',
  async name => {
    const level = await openLevel(name);
    await play(tap('bt'));
    expect(level.loseTime, 'nobody was chosen').toBe(1);
    await play(tap('man2'), tap('bt'), tap('dog3'), tap('bt'));
    expect(level.loseTime).toBe(4);
    expect(['maskLayer2', 'maskLayer3'].map(layer => level.node.named(layer)!.active)).toEqual([true, false]);
    await play(wait(3), tap('dog3'), tap('bt'));
    expect(level.loseTime, 'the next one is lit').toBe(5);
  },
);

/** Two fingers side by side, on something large. */
const bothHands = ([x, y]: [number, number], way: [number, number]) =>
  atOnce(drag([x, y], way), drag([x, y + 60], way));

test.each([
  ['LevelSorrel5_40', 'one card at a time to change', 1, [tap('card3'), tap('card2'), tap('card3')]],
  ['LevelSorrel5_83', 'two photos that were each knocked on once', 1, [tap('frame1'), tap('frame2'), wait(0.5)]],
  ['LevelSorrel5_83', 'a paw that one need not see at once', 0, [taps(5, 'frame1'), tap('frame2')]],
  ['LevelSorrel5_101', 'a snake under the quilt', 0, [bothHands([-55, -250], [300, 0])]],
  ['LevelSorrel5_102', 'a neighbour behind the curtain', 0, [spread('curtain', 60, 150)]],
  ['LevelSorrel5_111', 'a ghost behind the door', 0, [bothHands([-120, -140], [200, 0])]],
  ['LevelSorrel5_112', 'bats in the chimney', 0, [taps(4, 'house'), wait(1)]],
  ['LevelSorrel5_112', 'no bat for three knocks', 1, [taps(3, 'house'), wait(1)]],
  ['LevelSorrel5_114', 'a ghost on the line', 0, [enter('######'), wait(2)]],
  ['LevelSorrel5_116', 'a ghost behind the top', 0, [drag('mountainTopNode', [0, -150])]],
  ['LevelSorrel5_119', 'a ghost behind the cabinet', 0, [bothHands([0, -100], [280, 0])]],
  ['LevelSorrel5_119', 'a place for the towel', 0, [drag('towel', 'cabinet')]],
  ['LevelSorrel5_129', 'a portrait that is still too broad', 0, [pinch('girl', 300, 260)]],
  [
    'LevelSorrel5_150',
    'a weak door that bears a single knock',
    2,
    [taps(3, 'door1'), wait(1), tap('door2'), wait(0.3)],
  ],
  ['LevelSorrel5_173', 'food that may be taken to the hole', 0, [drag('car', 'hole')]],
  ['LevelSorrel5_174', 'a quilt that may be pulled up', 0, [bothHands([0, -330], [0, 100])]],
  ['LevelSorrel5_186', 'a sign that may be tapped', 0, [tap('signCheckNode')]],
  ['LevelSorrel5_212', 'a father whom nobody pulls into the tent', 1, [drag('boyCheckNode', 'girl')]],
  [
    'LevelSorrel5_212',
    'a father who may be rubbed from beside',
    0,
    [drag([-305, -200], [[100, 0], ...toAndFro(4)], 1)],
  ],
  ['LevelSorrel5_305', 'room for a clock under the bed', 1, [drag('clock', [-200, -530])]],
  ['LevelSorrel5_357', 'a word that may be tapped', 0, [tap('title2')]],
])('%s has %s, which costs %i wrong moves and wins nothing', async (name, _, wrongMoves, moves) => {
  const level = await openLevel(name);
  await play(...moves, wait(1));
  expect([level.loseTime, level.winTime]).toEqual([wrongMoves, 0]);
});

test('Whoever refuses a coat that is too small looks as before soon after', async () => {
  const { node } = await openLevel('LevelSorrel5_36');
  const girl = node.named('girl')!.get(Sprite)!;
  const looks = [girl.picture];
  await play(drag('clothe1', 'girl'));
  looks.push(girl.picture);
  await play(wait(0.8));
  expect([looks[0] === looks[1], looks[0] === girl.picture]).toEqual([false, true]);
});

test.each(['121', '125', '127', '134'])('LevelSorrel5_%s shows nothing beside its panorama', async number => {
  const { node } = await openLevel(`LevelSorrel5_${number}`);
  const [panorama] = node.named('mainLayer')!.children;
  for (const way of [900, -900]) {
    await play(drag([200, 250], [way, 0]));
    const { x, width } = panorama.worldBox;
    expect([x <= 20, x + width >= 620]).toEqual([true, true]);
  }
});

test('A video is no pastime, but earns a key', async () => {
  const { Instance: online, Status } = OnlineConfig;
  meanwhile(online, { status: Status.OnMarket });
  vi.spyOn(AdUtils, 'isReadyShowVideoLevelTips').mockReturnValue(true);
  vi.spyOn(AdUtils, 'showVideoLevelTips').mockImplementation(done => done?.(true));
  const keys = GameConfig.Instance.getPropTipsCard();
  const level = await openLevel('LevelSorrel5_27');
  await play(tap('bt'), wait(1));
  expect([GameConfig.Instance.getPropTipsCard() - keys, level.loseTime, level.winTime]).toEqual([1, 0, 0]);
  await play(drag('bt', [0, 200]), drag('candy', 'girl'));
  expect(level.winTime).toBe(1);
});

test('Nothing falls from the tree while a paper plane is in the air', async () => {
  const level = await openLevel('LevelSorrel5_63');
  await play(tap('boy'), shake());
  expect(level.gameOver).toBe(false);
  await play(wait(1), shake());
  expect(level.gameOver).toBe(true);
  expect(level.loseTime).toBe(0);
});

test.each([
  ['LevelSorrel5_62', '7788', 'ghost'],
  ['LevelSorrel5_75', '204618', 'role'],
])('%s: who enters %s sees a ghost, and can go on', async (name, digits, ghost) => {
  const level = await openLevel(name);
  await play(...dial(digits));
  const { active } = level.node.named(ghost)!;
  expect([active, level.loseTime]).toEqual([true, 1]);
  await play(wait(2.5), ...dial(digits));
  expect(level.loseTime).toBe(2);
});

test('A nought that is only tapped costs nothing', async () => {
  const level = await openLevel('LevelSorrel5_64');
  await play(tap('nought1'), tap('free'), wait(1));
  expect([level.loseTime, level.gameOver]).toEqual([0, false]);
});

// A tube is also squeezed by a finger that keeps pressing.
solve({ LevelSorrel5_282: { win: hold('ink', 1.3) } });
// The floor may also come to the quilt.
solve({ LevelSorrel5_242: { win: drag('floorCheckNode', 'quilt') } });
// The umbrella itself, over her head.
solve({ LevelSorrel5_244: { win: drag([0, 30], [80, 0]) } });
// Pulled up to the free seats, the sleepy friend lies down; then he has yet to be taken there.
solve({ LevelSorrel5_245: { costly: 'silently', win: Array(2).fill(drag('man', 'boyCheckNode')) } });
