/*
 * Wins levels of the built game with mouse and keyboard, and checks that the picture left on the
 * screen is the one that a full repaint gives. `plays` pairs each gesture with a level and the
 * moves that win it; `play` opens the level, makes the moves, waits for the sign of success and
 * compares the pictures. One window with stopped time serves the whole list in turn, so a key held
 * in one level is let go before the next. A second window, without newer browser features, runs in
 * real time and plays just two of them.
 */
import type { Page } from 'playwright-core';
import { expect } from 'vitest';
import type { openView } from '../src/engine/view/view.ts';
import { settled } from '../src/level/testing/settled.ts';
import { type Player, playerOf, type Way } from '../tools/browser.ts';
import { growOld } from './growOld.ts';
import { inBrowser, openWindow, test as plain, stopTime } from './inBrowser.ts';

declare const tolvarin: ReturnType<typeof openView>;

const middle = { x: 320, y: 568 };
/**
 * Each pair of strokes ends 3 further right, 40 - 37, so the rubbing creeps on: by 18 after all
 * twelve.
 */
const toAndFro = Array.from({ length: 12 }, (_, stroke): Way => [stroke % 2 ? -37 : 40, 0]);
/** More than enough: a busy browser takes quick strokes for one. */
const upAndDown = Array.from({ length: 30 }, (_, stroke): Way => [0, stroke % 2 ? -45 : 45]);
/** Once around, against the clock, from the upper right corner. */
const round: Way[] = [
  [-160, 0],
  [0, -160],
  [160, 0],
  [0, 160],
];

/** A level for each gesture that the game knows, and how it is done without a touch screen. */
const plays: [gesture: string, level: string, win: (player: Player) => Promise<unknown>][] = [
  ['a tap', 'LevelSorrel17_30', ({ tap }) => tap('baby')],
  ['a tap on a word of the prompt', 'LevelPell6_66', ({ tap }) => tap('title_1')],
  [
    'quick taps',
    'LevelSorrel5_150',
    async ({ tap }) => {
      await tap('door2', 3);
      await tap('door1', 3);
    },
  ],
  ['a long press', 'LevelSorrel5_164', ({ press }) => press('pigCheckNode')],
  ['a thing dragged to its target', 'LevelSorrel17_42', ({ drag }) => drag('key', 'lock')],
  ['a thing that moves on a rail', 'LevelPell8_12', ({ drag }) => drag('collider', [0, -400])],
  [
    'a picture that goes on beyond the edge',
    'LevelSorrel5_121',
    async ({ drag, tap }) => {
      await drag({ x: 320, y: 768 }, [-300, 0]);
      await tap('girl3');
    },
  ],
  [
    'rubbing, with a finger and with a tool',
    'LevelSorrel5_154',
    async ({ drag, rests, tap }) => {
      await drag('bag', ...toAndFro);
      await rests('box');
      await tap('box', 5);
      await drag('eraser', 'skirt', ...toAndFro);
    },
  ],
  ['a turn', 'LevelPell8_3', ({ drag }) => drag('valve', [80, 80], ...round, ...round, [-20, 0])],
  [
    'a swipe',
    'LevelSorrel5_155',
    async ({ drag, rests }) => {
      await drag('paper', [0, 80]);
      // The second swipe has to start from where the paper has come to rest.
      await rests('paper');
      await drag('paper', [0, -80]);
    },
  ],
  ['a flick', 'LevelPell8_13', ({ drag }) => drag('handrails/2', [100, 0])],
  [
    'two fingers that part',
    'LevelSorrel5_158',
    async ({ plant, keyboard, drag }) => {
      await plant('curtain');
      await keyboard.down('z');
      await drag('curtain', [150, 0]);
    },
  ],
  [
    'two fingers that meet',
    'LevelSorrel5_129',
    async ({ plant, keyboard, drag }) => {
      // The dragged point goes from x 520 to 370 while this one stays at 120: 400 apart at first,
      // 250 at the end.
      await plant({ x: 120, y: 620 });
      await keyboard.down('z');
      await drag({ x: 520, y: 620 }, [-150, 0]);
    },
  ],
  [
    'two fingers that carry together',
    'LevelSorrel5_156',
    async ({ plant, keyboard, drag }) => {
      await plant(middle);
      await keyboard.down('Shift');
      await drag(middle, [-140, 0]);
    },
  ],
  [
    'a finger that stays while another one works',
    'LevelPell8_2',
    async ({ plant, drag }) => {
      await plant('hole');
      await drag('handle', ...upAndDown);
    },
  ],
  [
    'a tilt, and a tool that works on its way',
    'LevelPell8_16',
    async ({ keyboard, sees, drag }) => {
      // The key stays down for the rest of the level; the test lets it go before the next one.
      await keyboard.down('ArrowLeft');
      await sees('match');
      await drag('collider', 'collider_2', 'fuse');
    },
  ],
  [
    'a shake, and a word that can be dragged',
    'LevelSorrel5_162',
    async ({ keyboard, sees, drag }) => {
      await keyboard.down('Space');
      await sees('key');
      for (const piece of ['title2', 'rubbish1', 'rubbish2', 'rubbish3', 'rubbish4']) await drag(piece, 'trash');
    },
  ],
  [
    'a number',
    'LevelPell8_17',
    async ({ tap }) => {
      await tap('add', 5);
      await tap('ok');
    },
  ],
  [
    'a code',
    'LevelPell6_44',
    async ({ tap }) => {
      for (const key of ['key1', 'key3', 'ok']) await tap(key);
    },
  ],
  [
    'a written answer',
    'LevelSorrel17_15',
    async ({ keyboard, tap }) => {
      // Typed digits go to whatever has the focus, so the field is tapped first.
      await tap('editBox');
      await keyboard.type('45');
      await tap('ok');
    },
  ],
];

/** In the page: how many pixels look different when everything is painted anew. */
function leftBehind() {
  // Playwright sends this function to the page as text, so it can use nothing from this module,
  // only what is global there.
  const { screen } = tolvarin;
  const { canvas } = screen;
  const pixels = () => canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height).data;
  // `getImageData` gives a copy, so this keeps the picture as the game had left it while the
  // canvas is painted over.
  const partly = pixels();
  screen.fit();
  screen.paint();
  // Counts colour values, four to a pixel, and passes over small differences: 100 against 148 is
  // let through, 149 is counted.
  return pixels().filter((value, at) => Math.abs(value - partly[at]) > 48).length;
}

async function play(page: Page, player: Player, [, level, win]: (typeof plays)[number]) {
  await player.opens(level);
  await win(player);
  await player.sees('traitFunctionV2Next');
  expect(await page.evaluate(leftBehind)).toBe(0);
}

/** Wins one level after the other: to open the game anew for each of them takes longer than to play them. */
const test = plain.extend('champion', { scope: 'file' }, async ({ running }, { onCleanup }) => {
  const page = await openWindow(running, onCleanup);
  const player = playerOf(page, await stopTime(page));
  // Runs before the game's own scripts on each load, so the game finds the memories when it
  // starts. They are handed over as an argument because the function can't reach `settled` from
  // within the page.
  await page.addInitScript(memories => Object.assign(localStorage, memories), settled);
  await page.goto('/');
  return { page, player };
});

inBrowser('a mouse and a keyboard win', () => {
  test.for(plays)('%s', async (gesture, { champion: { page, player } }) => {
    // What the last level has left in his hands.
    await page.mouse.up();
    for (const key of ['Shift', 'z', 'ArrowLeft', 'Space']) await page.keyboard.up(key);
    await play(page, player, gesture);
  });

  test('in an old browser too, where a video opens more levels', async ({ page }) => {
    await page.addInitScript(growOld);
    await page.addInitScript(memories => Object.assign(localStorage, memories), settled);
    await page.goto('/');
    const player = playerOf(page);
    for (const choice of ['button', 'range_2']) {
      await player.sees(choice);
      await player.tap(choice);
    }
    await player.sees('level_21');
    // The pattern has to fit to the end, so it takes 'a tap' and 'a written answer' but not 'a tap
    // on a word of the prompt'. Neither of the two leaves a key held down.
    for (const gesture of plays) if (/^a (tap|written answer)$/.test(gesture[0])) await play(page, player, gesture);
  });
});
