/*
 * Sheets are written as text into a temporary folder and taken through Sheets, either to the table
 * the game is given or to pressed bytes, which are turned back into raw pixels. Every test goes
 * through lay, by itself or by way of pressed, and so gets a folder and a Sheets of its own;
 * nothing that one Sheets remembers reaches the next. Pixel checks reckon with two pixels for each
 * design pixel, the default density, and with four bytes for each pixel.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import type { Picture } from '../../src/engine/pictures.ts';
import { read } from './drawing.ts';
import { Sheets } from './sheets.ts';

/**
 * A tone on a symbol is what it falls back on when its reference gives none. The shape of blue has
 * no such fallback, and endless puts in itself: the tests of refusals need both.
 */
const cast = `
  <symbol id="square" viewBox="0 0 10 10" tone="#ff0000"><path d="M0 0h10v10H0z" fill="{tone}"/></symbol>
  <symbol id="blue" tone="#0000ff"><use href="cast:{shape}"/></symbol>
  <symbol id="wash" viewBox="0 0 10 10">
    <linearGradient id="g"><stop stop-color="{tone}"/></linearGradient><path d="M0 0h10v10H0z" fill="url(#g)"/>
  </symbol>
  <symbol id="endless"><use href="cast:endless"/></symbol>`;

/** Some sheets in a folder of their own, each by its name. */
function lay(contents: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'sheets-'));
  // This hook needs a running test, so lay can't be called outside one. The folder has to stay
  // until the end because sheets are read only when a table or the pictures are asked for.
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const write = (name: string, symbols: string) => {
    const file = join(folder, name);
    writeFileSync(file, symbols);
    return file;
  };
  // The cast is written without the ending .svg, so that it isn't taken for one of the folder's
  // sheets.
  const drawings = read(write('cast', cast));
  for (const name in contents) write(`${name}.svg`, contents[name]);
  const sheets = new Sheets(folder, () => drawings);
  const fileOf = (name: string) => join(folder, `${name}.svg`);
  return {
    all: () => sheets.all(),
    table: (name: string) => sheets.table(fileOf(name)),
    seen: (name: string) => sheets.table(fileOf(name), true),
  };
}

/** The pixels of a sheet's only picture, pressed anew whatever the cache holds. */
async function pressed(symbol: string) {
  // Only the first entry is taken and only the first tag gets the changing attribute, so the
  // picture to look at must come first in the sheet. Parts may follow, since they are no entries.
  const [entry] = lay({ Only: symbol.replace('<symbol', `<symbol now="${Date.now()}"`) })
    .all()
    .values();
  // A picture without transparency may come back with three channels; the offsets in the tests
  // count on four.
  return sharp(await entry.press())
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
}

test('what is put in takes the choices and the place of its reference', async () => {
  const { data, info } = await pressed(`
    <symbol id="it" viewBox="0 0 60 20">
      <use href="cast:square"/><use href="cast:square" x="10" tone="#00ff00"/>
      <use href="cast:blue" shape="square" x="20" width="20" height="10"/>
      <use href="cast:wash" x="40" tone="#ff00ff"/><use href="cast:wash" x="50" tone="#00ffff"/>
      <use href="noto:black-large-square" y="10" width="10" height="10"/>
      <use href="cast:blue" shape="#own" x="10" y="10" width="10" height="10"/>
    </symbol>
    <symbol id="own" type="part" viewBox="0 0 10 10"><path d="M0 0h10v10H0z" fill="{tone}"/></symbol>`);
  // Takes design pixels. In a picture 120 pixels wide, (5, 5) is row 10, column 10, so its bytes
  // start at 4 * (10 * 120 + 10) = 4840; eight hex digits are one pixel with its opacity.
  const colorAt = (x: number, y: number) => data.toString('hex', 4 * (2 * y * info.width + 2 * x)).slice(0, 8);
  // Both washes bring a gradient with the id "g", so 45 and 55 get different colours only if each
  // keeps to its own.
  expect([5, 15, 30, 45, 55].map(x => colorAt(x, 5))).toEqual([
    'ff0000ff',
    '00ff00ff',
    '0000ffff',
    'ff00ffff',
    '00ffffff',
  ]);
  // The square is as high as its place but half as wide, and lies in the middle from 25 to 35: 30
  // is blue, 22 is clear.
  expect(colorAt(22, 5), 'keeps its proportions').toMatch(/00$/);
  expect(colorAt(5, 15), 'an emoji').toMatch(/ff$/);
  expect(colorAt(15, 15), "the sheet's own, in a choice").toBe('0000ffff');
});

test('a soft picture may have fewer pixels than the others', async () => {
  for (const [said, pixels] of [
    ['', 20],
    ['density="0.5"', 5],
  ] as const) {
    const { info } = await pressed(`<symbol id="it" ${said} viewBox="0 0 10 10"><use href="cast:square"/></symbol>`);
    expect([info.width, info.height]).toEqual([pixels, pixels]);
  }
});

test('a sheet knows its pictures before they are drawn', async () => {
  const { table } = lay({
    Shared: '<symbol id="bg" type="jpg" path="its/own.jpg" viewBox="0 0 64 113"/>',
    LevelPell8_1: `
      <svg xmlns="http://www.w3.org/2000/svg">
        <!-- <symbol> --><symbol id="hair" viewBox="0 0 130 80"><use href="#lock"/></symbol>
        <symbol id="lock" type="part" viewBox="0 0 9 9"/>
        <symbol id="head.happy"><use href="cast:square"/></symbol>
        <symbol id="bg" same="Shared#bg"/>
      </svg>`,
    LevelSorrel17_2: '<symbol id="bird" viewBox="0 0 9 9"/>',
    Level2_15: '<symbol id="egg" viewBox="0 0 9 9"/>',
    Level_10: '',
  });
  const levels = '_old_version_/Cravet/file/new/levels';
  // The three last characters are the mark, which depends on how the sheet is drawn and so isn't
  // spelled out.
  const at = (path: string) => expect.stringMatching(new RegExp(`^${path}\\?...$`));
  // The lock is missing because it is a part, and the happy head has its size from the square it
  // puts in. toEqual passes over keys that are undefined, as overflow and drawn are here.
  expect(await table('LevelPell8_1')).toEqual({
    hair: { path: at(`${levels}/LevelPell8/level_1/hair.png`), width: 130, height: 80 },
    head: { happy: { path: at(`${levels}/LevelPell8/level_1/head/happy.png`), width: 10, height: 10 } },
    bg: { path: at('its/own.jpg'), width: 64, height: 113 },
  });
  expect(((await table('LevelSorrel17_2')).bird as Picture).path).toEqual(
    at(`${levels}/LevelSorrel17/level2_bird.png`),
  );
  expect(((await table('Level2_15')).egg as Picture).path).toMatch(/file\/18\d\d\/[0-9a-f]{32}\.png\?...$/);
  expect(await table('Level_10')).toEqual({});
});

test('a picture has another address as soon as it looks another way, wherever it is shown, and only then', async () => {
  const addresses = async (hat: string, isThere = true) => {
    // A Sheets keeps the first mark it makes for a file, so each change needs a new one to be
    // seen.
    const { table } = lay({
      Shared: `<symbol id="hat" viewBox="0 0 9 9">${hat}</symbol>`,
      One: '<symbol id="hat" same="Shared#hat"/><symbol id="egg" viewBox="0 0 9 9"/>',
      ...(isThere && { Two: '<symbol id="bird" viewBox="0 0 9 9"/>' }),
    });
    const { hat: shown, egg } = (await table('One')) as Record<string, Picture>;
    expect(shown).toEqual((await table('Shared')).hat);
    return [shown.path, egg.path];
  };
  const before = await addresses('<use href="cast:square"/>');
  expect(await addresses('<use href="cast:square"/>', false)).toEqual(before);
  const after = await addresses('<use href="cast:blue" shape="square"/>');
  // The hat's address carries the mark of Shared, where it is drawn. The mark of One leaves out
  // pictures with "same", so its egg keeps its address.
  expect([after[0] !== before[0], after[1] === before[1]]).toEqual([true, true]);
});

test.each([
  ['<symbol id="a" viewBox="0 0 9 9"><use href="noto:egg-egg"/></symbol>', 'a: there is no "noto:egg-egg"'],
  ['<symbol id="a"><use href="cast:blue" shape="egg"/></symbol>', 'a > cast:blue: there is no "cast:egg"'],
  ['<symbol id="a"><use href="cast:blue"/></symbol>', 'a > cast:blue: {shape} has no value'],
  ['<symbol id="a"><use href="cast:endless"/></symbol>', '"cast:endless" would never end'],
  ['<symbol id="a"><path/></symbol>', 'a needs a viewBox'],
  ['<symbol id="a" same="Nowhere#b"/>', 'a: there is no "Nowhere#b"'],
  ['<symbol id="a" same="Faulty#b"/>', 'a: there is no "Faulty#b"'],
  ['<symbol id="a"/><symbol id="a"/>', '"a" is drawn twice'],
  ['<symbol id="a">\n<g></symbol>', 'line 2: </symbol> where g is open'],
  ['<symbol id="a">\n<path d="M0 0/></symbol>', 'line 2: a damaged tag'],
  ['<symbol id="a">', '<symbol> is never closed'],
])('%s is refused by its name', async (symbols, fault) => {
  const { table } = lay({ Faulty: symbols });
  // As table is async, even what is thrown while the sheet is being read arrives as a rejection.
  // The fault and the file's name are looked for separately, as parts of the message.
  await expect(table('Faulty')).rejects.toThrow(fault);
  await expect(table('Faulty')).rejects.toThrow('Faulty.svg');
});

// Each square of the 4 by 4 grid is 8 design pixels wide. A faint shade doesn't count beside
// something solid, but does where all is faint; the hole of the ring counts as drawn since it is
// closed, while the bowl's is open at the top.
test.each([
  ['a post on its shade', '<path d="M0 28h32v4H0z" opacity=".2"/><path d="M8 8h8v24H8z"/>', '.... .#.. .#.. .#..'],
  ['a ghost of glass', '<path d="M8 8h8v24H8z" opacity=".2"/>', '.... .#.. .#.. .#..'],
  ['a ring', '<path d="M4 4h24v24H4z" fill="none" stroke="#000" stroke-width="8"/>', '#### #### #### ####'],
  ['a bowl', '<path d="M4 0v28h24V0" fill="none" stroke="#000" stroke-width="8"/>', '#..# #..# #..# ####'],
])('it is known what is drawn of %s', async (_, drawing, expected) => {
  const { seen } = lay({ Only: `<symbol id="it" viewBox="0 0 32 32">${drawing}</symbol>` });
  const { it } = (await seen('Only')) as Record<string, Picture>;
  // Where all squares are drawn on, as with the ring, trace gives nothing and the fallback takes
  // its place. The lowest bit of a byte comes first: the post's second row sets bit 5 of the first
  // byte, its last two rows bits 1 and 5 of the second.
  const bits = [...atob(it.drawn ?? '//8=')].flatMap(byte =>
    [0, 1, 2, 3, 4, 5, 6, 7].map(bit => (byte.charCodeAt(0) >> bit) & 1),
  );
  expect(
    bits
      .map(bit => '.#'[bit])
      .join('')
      .replace(/.{4}(?!$)/g, '$& '),
  ).toBe(expected);
});

test('a picture that overflows is pressed as a whole, and knows its frame', async () => {
  const symbol =
    '<symbol id="it" overflow="visible" viewBox="10 10 20 40"><path d="M5 18h45v22H5z" fill="#00f"/></symbol>';
  const { it } = (await lay({ Only: symbol }).seen('Only')) as Record<string, Picture>;
  // The frame spans 10 to 30 across and the paint 5 to 50: 5 / 20 = 0.25 to the left, 20 / 20 = 1
  // to the right. Downwards it stays inside, which gives 0 and nothing negative.
  expect(it).toMatchObject({ width: 20, height: 40, overflow: [0.25, 0, 1, 0] });
  const { data, info } = await pressed(symbol);
  // 5 + 20 + 20 = 45 design pixels across, at two pixels each. The height stays 40, though the
  // paint starts 8 below the top.
  expect([info.width, info.height]).toEqual([2 * 45, 2 * 40]);
  expect([0, 40, 89].map(x => data.toString('hex', 4 * (40 * info.width + x)).slice(0, 8))).toEqual(
    Array(3).fill('0000ffff'),
  );
});

test('two pictures cannot lie at one address', () => {
  const picture = '<symbol id="a" path="same.png" viewBox="0 0 9 9"/>';
  // Either order will do, as it depends on how the folder is listed.
  expect(() => lay({ One: picture, Two: picture }).all()).toThrow(/One.*Two.*same\.png|Two.*One.*same\.png/);
});

test('Chinese words are written, each in its own shape', async () => {
  const write = async (word: string) => {
    const text = `<text y="32" font-size="36">${word}</text>`;
    return (await pressed(`<symbol id="a" viewBox="0 0 40 40">${text}</symbol>`)).data;
  };
  // The last one is a private-use character, to which Unicode gives no shape: a word that looked
  // like it would be missing from the font.
  const [who, understand, unknown] = await Promise.all(['谁', '懂', '\ue000'].map(write));
  for (const word of [who, understand]) expect(word.some(byte => byte > 0)).toBe(true);
  expect(who.equals(understand)).toBe(false);
  expect(who.equals(unknown)).toBe(false);
});

test('a 0 in a picture is round', async () => {
  const { data, info } = await pressed(`
    <symbol id="it" viewBox="0 0 60 60"><text x="30" y="50" font-size="60" text-anchor="middle">0</text></symbol>`);
  const isInked = (pixel: number) => data[4 * pixel + 3] > 127;
  const inked = [...Array(info.width * info.height).keys()].filter(isInked);
  const [xs, ys] = [inked.map(pixel => pixel % info.width), inked.map(pixel => Math.floor(pixel / info.width))];
  const [left, right] = [Math.min(...xs), Math.max(...xs)];
  const [top, bottom] = [Math.min(...ys), Math.max(...ys)];
  // In the eighth of its width next to each corner there is nothing.
  const room = Math.floor((right - left) / 8);
  // Both distances must be short: with ink 40 pixels wide, room is 5, and a pixel 2 from the left
  // but 20 from the top is no corner.
  const cornered = inked.filter((_, index) => {
    const [x, y] = [xs[index], ys[index]];
    return Math.min(x - left, right - x) < room && Math.min(y - top, bottom - y) < room;
  });
  // Without any ink the list of cornered pixels would be empty too, and the test would pass for
  // nothing.
  expect(inked.length).toBeGreaterThan(100);
  expect(cornered).toEqual([]);
});

test('a 0 in a style is part of a colour', async () => {
  const { data } = await pressed(`
    <defs><style>.red { fill: #ff0000 }</style></defs>
    <symbol id="it" viewBox="0 0 10 10"><path class="red" d="M0 0h10v10H0z"/></symbol>`);
  // Zeros are wrapped in an element of their own only inside text; done in the style, it would
  // break the colour.
  expect(data.toString('hex', 0, 4)).toBe('ff0000ff');
});
