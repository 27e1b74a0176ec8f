import { expect, test } from 'vitest';
import { keepIn, memoryStore } from '../../engine/store.ts';
import {
  atOnce,
  drag,
  hold,
  inTurn,
  type Move,
  pinch,
  play,
  rub,
  spread,
  tap,
  taps,
  tilt,
  turn,
  wait,
} from '../../engine/testing/play.ts';
import { count } from '../../level/testing/handIn.ts';
import { openLevel } from '../../level/testing/openLevel.ts';
import { settled } from '../../level/testing/settled.ts';

const toAndFro = Array.from({ length: 10 }, (_, stroke): [number, number] => [stroke % 2 ? -150 : 150, 0]);

/** Where a level has a rule of its own: what somebody does there, and how many wrong moves that is, or whether it wins. */
const rules: [level: number, what: string, moves: Move[], wrongMoves: number | 'won'][] = [
  [1, 'what passes the hidden fire doesn’t burn', [drag('candle', 'rocket')], 1],
  [4, 'fingers that stay near each other tear nothing', [spread('mainLayer', 60, 260)], 0],
  [5, 'the yellow car is back in the space', [drag('car2', [190, -330]), drag('car2', 'parkinglot')], 0],
  [5, 'both cars want the same space', [drag('car2', [190, -330]), drag('car2', [-190, 330]), drag('car1', 'car2')], 1],
  [10, 'no shot while a finger holds the ball', [atOnce(hold('football', 1), inTurn(wait(0.2), tap('arrowUp')))], 1],
  [12, 'a tap does the iceberg no harm', [tap('ice')], 0],
  [12, 'the button is dead on the way', [tap('bt'), tap('bt'), wait(2)], 1],
  [12, 'the last ice melts on the way', [atOnce(rub('ice', 2.4), inTurn(wait(1.8), tap('bt'))), wait(1)], 'won'],
  [
    13,
    'the cherry was taken off again',
    [drag('sun1', 'cloud2'), drag('sun1', [-150, -200]), drag('brickle', 'cloud2')],
    0,
  ],
  [18, 'the wall still hides the sun', [drag('wall1', [20, -20])], 0],
  [18, 'the wall alone is no morning', [drag('wall1', [-200, -60])], 1],
  [19, 'three taps are one too many', [taps(3, 'heart1'), wait(0.6)], 1],
  [20, 'the ox is to be helped', [tap([75, -170])], 0],
  [26, 'she rides out and looks for him', [drag('princess', 'horse')], 1],
  [27, 'two fingers are one tap', [atOnce(hold('tank', 0.3), hold([0, 0], 0.2))], 1],
  [28, 'apples grow again', [1, 2, 3, 1].map(apple => inTurn(tap(`apple${apple}`), wait(1.5))), 0],
  [29, 'that is another one’s place', [drag('thing1', 'thing5')], 0],
  [34, 'a balloon bursts once', [tap('checkNode'), tap('checkNode'), wait(1.5)], 1],
  [37, 'no sign bars the counter, but nobody serves there', [tap('sign')], 0],
  [42, 'the key falls beside the lock', [drag('key', 'man')], 0],
  [48, 'fingers that landed together lift apart', [atOnce(hold('handLeft', 0.3), hold('handRight', 0.6))], 'won'],
  [48, 'the empty hand is still open', [tap('handLeft'), wait(0.5), atOnce(tap('handLeft'), tap('handRight'))], 'won'],
  [49, 'the panes still form other squares', [count(3)], 1],
  [55, 'the small gift hides no clock', [drag('hand', [120, -400])], 0],
  [59, 'the hole is too small', [drag('scissors', 'rope'), wait(1)], 1],
  [59, 'the hole grows while the fridge falls', [drag('scissors', 'rope', 0.1), spread('checkNode'), wait(0.3)], 'won'],
  [
    62,
    'no flight while the fish is on its way',
    [atOnce(drag('fish', [0, 60], 2), inTurn(wait(1), tap([0, 0]))), wait(4)],
    0,
  ],
  [62, 'the fish sleeps in the bed', [drag('fish', [60, 0]), tap([0, 0]), wait(2)], 1],
  [65, 'a sum may take several steps', [drag('3', '5')], 0],
  [66, 'the sun peeps out', [drag('cloud', [190, 0])], 1],
  [66, 'the sun shines on a stone in the river', [drag('sun', [-174, -407])], 1],
  [67, 'the sign is gone just in time', [tap('car'), wait(0.1), drag('mark', [0, 250]), wait(1)], 'won'],
  [67, 'the sign only stands elsewhere on the road', [drag('mark', [-110, 0]), tap('car'), wait(1)], 1],
  [70, 'both fingers lie on one half', [pinch('heart', 190, 60)], 0],
  [71, 'no dice while he holds the colon', [atOnce(drag('targetLabel', [0, 60], 2), inTurn(wait(0.5), tap('bt')))], 0],
  [73, 'a closed jar calls no bee', [drag('honey', 'bear')], 0],
  [74, 'who taps the glasses leaves them on', [drag('glasses', 'checkNode'), wait(0.3), tap('glasses')], 1],
  [75, 'the switches are out of bounds', [tap('btClose'), tap('btOpen')], 2],
  [77, 'an 8 upside down is endless as well', [turn('bt8/0', 170)], 'won'],
  [77, 'an 8 that only leans is an 8', [turn('bt8/0', 30)], 1],
  [77, 'who drags another answer has chosen it', [drag('bt12', [0, 60])], 1],
  [87, 'the door is locked', [drag('door', [200, 0])], 0],
  [87, 'the door is locked again', [tap('handle'), tap('handle'), drag('door', [200, 0])], 0],
  [87, 'the door stands ajar', [tap('handle'), drag('door', [60, 0])], 0],
  [88, 'one finger can’t turn his head', [turn('man', 180)], 1],
  [92, 'nothing to hold while it stands', [tilt('upright'), hold('sandglass', 1.7)], 0],
  [100, 'the key for Santa', [tap('card'), drag('keyPath', [-85, 215])], 1],
  [101, 'the video can be pushed aside', [drag('video', [0, 100])], 0],
  [106, 'the wool as it is', [drag('scissors', 'sheep'), drag('wool', 'man')], 0],
  [107, 'turned over too early', [tilt('head'), drag('eye', 'eyeNode'), drag('mouth', 'mouthNode')], 0],
  [
    107,
    'the plate was turned first',
    [turn('face', 170), wait(0.3), drag('eye', 'eyeNode'), drag('mouth', 'mouthNode')],
    'won',
  ],
  [110, 'the plane is known by its fin', [tap('fin')], 'won'],
  [114, 'a raw fish', [drag('fish', 'cat')], 1],
  [114, 'a burnt fish', [drag('fish', 'fire'), wait(4.6)], 1],
  [114, 'a golden fish between fire and cat', [drag('fish', 'fire'), wait(2.5), drag('fish', [120, 60])], 'won'],
  [114, 'a golden fish in the water', [drag('fish', 'fire'), wait(2.5), drag('fish', [355, -140])], 1],
  [116, 'a hat carries nobody', [drag('man', 'hat')], 1],
  [120, 'nobody holds him', [tap([0, -300]), wait(2.6)], 1],
  [120, 'who holds him when he starts anew need not let go', [tap([0, -300]), wait(2.1), hold('man', 3)], 'won'],
  [123, 'below the cloth nobody sees the rings', [tap([220, -250])], 1],
  [
    127,
    'the finger lands on the log and rubs across the hat',
    [drag('hat', 'checkNode'), drag([-58, -291], toAndFro, 2)],
    'won',
  ],
  [127, 'nothing on the log takes fire', [rub('wood')], 1],
  [128, 'who taps twice has not seen the dolphin yet', [taps(2, [192, 55])], 0],
  [131, 'the woodpecker only hangs above the worm', [drag('bird', [0, -250])], 1],
  [135, 'the ant has enough resin', [drag('resin2', 'ant')], 1],
  [325, 'a lost race is one wrong move', [tap('bt'), wait(3)], 1],
  [326, 'the fish is still in the water', [drag('fish', [0, 40])], 0],
  [328, 'hungry babies don’t sleep', [drag('baby', 'car')], 0],
  [328, 'the pram comes to the baby', [drag('feed1', 'baby'), drag('car', 'baby')], 'won'],
  [342, 'the iceberg dives at the last moment', [tap('bt'), drag('ice', [0, -190]), wait(1)], 'won'],
];

test.each(rules)('%s: %s', async (number, _, moves, wrongMoves) => {
  keepIn(memoryStore(settled));
  const level = await openLevel(`LevelSorrel17_${number}`);
  await play(...moves, wait(0.3));
  expect(level.gameOver ? 'won' : level.loseTime).toBe(wrongMoves);
});
