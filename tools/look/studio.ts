import { type Canvas, createCanvas, loadImage } from '@napi-rs/canvas';
import { chapterWith } from '../../src/core/builtInOrders.ts';
import { enterChapter } from '../../src/core/chapters.ts';
import { deliverArrivals } from '../../src/engine/arrivals.ts';
import { quietMachine, runOn } from '../../src/engine/machine.ts';
import { AREA, isFetching } from '../../src/engine/scenes.ts';
import { keepIn, memoryStore } from '../../src/engine/store.ts';
import * as gestures from '../../src/engine/testing/play.ts';
import { until } from '../../src/engine/testing/waiting.ts';
import { DENSITY } from '../../src/engine/view/canvas.ts';
import { textWidth } from '../../src/engine/view/ruler.ts';
import { Screen } from '../../src/engine/view/screen.ts';
import { LevelPlayedResultType } from '../../src/level/LevelPlayedResultType.ts';
import * as answering from '../../src/level/testing/handIn.ts';
import { openLevel } from '../../src/level/testing/openLevel.ts';
import { settled } from '../../src/level/testing/settled.ts';
import { sheets } from '../press/sheets.ts';
import { table } from './table.ts';

const entries = sheets.all();

runOn({
  ...quietMachine,
  textWidth,
  async picture(url) {
    const entry = entries.get(decodeURI(new URL(url, 'http://game').pathname.slice(1)));
    if (!entry) throw new Error(`No sheet has a picture for ${url}`);
    const bitmap = await loadImage(await entry.press());
    return { width: bitmap.width / DENSITY, height: bitmap.height / DENSITY, bitmap };
  },
});

const canvas = createCanvas(AREA.width, AREA.height) as Canvas & HTMLCanvasElement;
Object.assign(canvas, {
  clientWidth: AREA.width,
  clientHeight: AREA.height,
  style: { setProperty() {} },
  dispatchEvent() {},
});
const screen = new Screen(canvas);

const { play, wait } = gestures;

/** Lets the game go on until everything that was asked for is there. */
const allIsThere = () => until(() => !isFetching(), 'everything is there');

/** What a player sees now. */
async function photograph() {
  await allIsThere();
  screen.paint();
  // By then it is told what could not be painted.
  deliverArrivals();
  return canvas.encode('png');
}

/** All that the tests' tables are made of. */
const moves = { ...gestures, ...answering };

/** Moves as they write them: "drag('key', 'lock'), wait(1)". */
const movesIn = (text: string): gestures.Move[] =>
  new Function(...Object.keys(moves), `return [${text}].flat()`)(...Object.values(moves));

async function open(name: string) {
  keepIn(memoryStore(settled));
  enterChapter(chapterWith(name) ?? 1);
  const level = await openLevel(name);
  await allIsThere();
  return level;
}

/** The level after some moves. */
export async function after(name: string, text: string) {
  await open(name);
  await play(...movesIn(text), wait(0.3));
  return photograph();
}

/** The level as one finds it, after the wrong move that its test knows, and solved. */
export async function story(name: string) {
  const row = table.get(name);
  let level = await open(name);
  const pictures = [await photograph()];
  if (row?.wrong) {
    await play(...[row.wrong].flat());
    await until(() => level.loseTime > 0, `the wrong move in ${name} counts`);
    await play(wait(0.3));
    pictures.push(await photograph());
  }
  if (row) {
    level = await open(name);
    await play(...[row.win].flat());
    await until(() => level.playedResultType === LevelPlayedResultType.Win, `${name} is won`);
    // The story has ended when what was played with begins to make room for the result.
    await until(() => level.node.find('solved') !== undefined, `the result of ${name} comes`);
    pictures.push(await photograph());
  }
  return pictures;
}
