/**
 * Lays all pictures of some sheets out on labelled PNGs, each on a light and on a dark ground:
 * npm run preview -- FILE.svg [more files] [-o out.png]
 *
 * `art` in place of files shows the whole cast, small, and before it what can be chosen for a figure.
 */
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { castSheets, type Drawing, type Drawings, read, readCast } from './press/drawing.ts';
import { draw, press, unframed } from './press/press.ts';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { out: { type: 'string', short: 'o' } },
});

const out = values.out ?? join(tmpdir(), `preview-${basename(positionals[0] ?? '', '.svg')}.png`);

const ofCast = positionals.includes('art');
const grounds = ofCast ? ['#dcebdc'] : ['#f7f3ea', '#3a4152'];
const largest = ofCast ? 150 : Number.POSITIVE_INFINITY;
/** The cast is a table: names on the left, pictures beside them. */
const names = ofCast ? 150 : 0;
const gap = 16;
const label = 20;
const widest = 1600;
/** A page ends with the row that reaches this far. */
const tallest = 1400;

const cast = readCast();
let [x, y, row, right, pages] = [gap, gap, 0, 0, 0];
let page = '';

const write = (text: string, size: number, color = '#333') =>
  `<text x="${x}" y="${y + label - 6}" font-size="${size}" fill="${color}">${text.replace(/[&<]/g, '')}</text>`;

function place(width: number, height: number, content: () => string) {
  if (x > gap && x + width + gap > widest) {
    nextRow();
    x += names && names + gap;
  }
  page += content();
  x += width + gap;
  right = Math.max(right, x);
  row = Math.max(row, height + gap);
}

function nextRow() {
  y += row;
  [x, row] = [gap, 0];
  if (y > tallest) endPage();
}

/** The first page has the name that was asked for, the others are numbered. */
function endPage() {
  if (!page) return;
  const file = ++pages === 1 ? out : out.replace(/(\.\w+)?$/, `-${pages}$1`);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${right}" height="${y}"><rect width="100%" height="100%" fill="#fff"/>${page}</svg>`;
  written.push(press(svg, 'png').then(picture => writeFileSync(file, picture)));
  console.log(file);
  [y, right, page] = [gap, 0, ''];
}
const written: Promise<void>[] = [];

/** Draws a picture, and answers with what puts it on the page. The ground ends where its frame does. */
async function show(id: string, drawing: Drawing, sheet: Drawings) {
  const drawn = draw(drawing, sheet, cast);
  const { width, height } = drawn;
  const { svg, overflow: [before, above, behind, below] = [0, 0, 0, 0] } = await unframed(drawn);
  const picture = (await press(svg, 'png')).toString('base64');
  const scale = Math.min(1, largest / Math.max(width, height));
  const [w, h] = [scale * width * (before + 1 + behind), scale * height * (above + 1 + below)];
  const on = (ground: string, left: number) =>
    `<g transform="translate(${left} ${y + label})">
      <rect x="${scale * width * before}" y="${scale * height * above}" width="${scale * width}" height="${scale * height}" fill="${ground}"/>
      <image width="${w}" height="${h}" href="data:image/png;base64,${picture}"/></g>`;
  const title = drawing.attributes.title ?? `${id} ${width}×${height}`;
  return () =>
    place(Math.max(grounds.length * w, 7 * title.length), h + label, () =>
      [write(title, 12), ...grounds.map((ground, at) => on(ground, x + at * w))].join(''),
    );
}

async function showAll(name: string, drawings: Drawings, isFault = (_: string) => true) {
  const faults: string[] = [];
  const pictures = await Promise.all(
    [...drawings]
      .filter(([id, { attributes, children }]) => !attributes.same && children.length && !(ofCast && fragment.test(id)))
      .map(([id, drawing]) => show(id, drawing, drawings).catch(({ message }) => void faults.push(message))),
  );
  const told = faults.filter(isFault);
  if (!pictures.some(Boolean) && !told.length) return;
  nextRow();
  place(names || 400, label, () => write(name, 18));
  if (!ofCast) nextRow();
  for (const put of pictures) put?.();
  for (const fault of told) {
    nextRow();
    place(8 * fault.length, label, () => write(fault, 12, '#c22'));
    console.error(fault);
  }
}

/** Parts that nobody puts into a picture by themselves. */
const fragment =
  /^(age|back|beak|clasp|cuff|front|gaze|lap|leer|leg|like|load|pelt|skirt|skull|smirk|snout|tail|up)-|^(beak|belt|ears|eyes|like|nose|nothing|skull|snout|swept|upper)$|-body$/;

/** A figure with each of the parts that one of its choices can name. */
function choices(choice: string, group: string, figure: Record<string, string>, viewBox?: string): Drawings {
  const kinds = [...cast.keys()].filter(id => id.startsWith(`${group}-`) && !id.endsWith('-body'));
  return new Map(
    kinds.map(id => {
      const kind = id.slice(group.length + 1);
      const use = { name: 'use', attributes: { ...figure, [choice]: kind }, children: [] };
      return [kind, { attributes: { id: kind, ...(viewBox && { viewBox, title: kind }) }, children: [use] }];
    }),
  );
}

if (ofCast) {
  const man = { href: 'cast:man' };
  await showAll('pose', choices('pose', 'grown', man));
  // Hands and hats reach beyond the box of their owner.
  for (const choice of ['build', 'arms', 'wear', 'cloak'])
    await showAll(choice, choices(choice, choice, man, '-20 -35 220 335'));
  await showAll('pattern', choices('pattern', 'motif', { ...man, wear: 'robe' }, '-20 -35 220 335'));
  const ofHead = {
    head: 'skull',
    face: 'head',
    mood: 'face',
    hairdo: 'hairdo',
    pin: 'pin',
    beard: 'beard',
    glasses: 'glasses',
    hat: 'hat',
  };
  for (const [choice, group] of Object.entries(ofHead))
    await showAll(choice, choices(choice, group, { ...man, pose: 'head' }, '-20 -62 160 190'));
  const animals = { dog: 'beast', bird: 'fowl', tortoise: 'tortoise', frog: 'frog' };
  for (const [animal, group] of Object.entries(animals))
    await showAll(`pose (${animal})`, choices('pose', group, { href: `cast:${animal}` }));
}

const sheetsOfCast = castSheets();
for (const file of ofCast ? sheetsOfCast : positionals) {
  // What a part of the cast leaves open is said by the figure that it belongs to.
  const isPart = sheetsOfCast.includes(resolve(file));
  await showAll(basename(file, '.svg'), read(file), fault => !(isPart && fault.endsWith('has no value')));
}
nextRow();
endPage();
await Promise.all(written);
