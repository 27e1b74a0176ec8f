/**
 * Lays all pictures of some sheets out on one labelled PNG, each on a light and on a dark ground:
 * npm run preview -- FILE.svg [more files] [-o out.png], where `art` stands for the whole cast.
 */
import { writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { parseArgs } from 'node:util';
import { castSheets, type Drawing, read, readCast } from './press/drawing.ts';
import { draw, press } from './press/press.ts';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { out: { type: 'string', short: 'o', default: '/tmp/preview.png' } },
});

const gap = 16;
const label = 20;
const widest = 1600;
const cast = readCast();
let [x, y, row, right] = [gap, gap, 0, 0];
let page = '';

const write = (text: string, size: number, color = '#333') =>
  `<text x="${x}" y="${y + label - 6}" font-size="${size}" fill="${color}">${text.replace(/[&<]/g, '')}</text>`;

function nextRow() {
  y += row;
  [x, row] = [gap, 0];
}

function place(width: number, height: number, content: () => string) {
  if (x > gap && x + width + gap > widest) nextRow();
  page += content();
  x += width + gap;
  right = Math.max(right, x);
  row = Math.max(row, height + gap);
}

async function show(id: string, drawing: Drawing, sheet: Map<string, Drawing>) {
  const { svg, width, height } = draw(drawing, sheet, cast);
  const picture = (await press(svg, 'png')).toString('base64');
  const on = (ground: string, left: number) =>
    `<g transform="translate(${left} ${y + label})"><rect width="${width}" height="${height}" fill="${ground}"/>
      <image width="${width}" height="${height}" href="data:image/png;base64,${picture}"/></g>`;
  const title = `${id} ${width}×${height}`;
  const room = Math.max(2 * width, 7 * title.length);
  place(room, height + label, () => write(title, 12) + on('#f7f3ea', x) + on('#3a4152', x + width));
}

for (const file of positionals.flatMap(file => (file === 'art' ? castSheets() : file))) {
  nextRow();
  place(400, label, () => write(basename(file), 18));
  nextRow();
  const sheet = read(file);
  const faults: string[] = [];
  for (const [id, drawing] of sheet) {
    if (drawing.attributes.same) continue;
    await show(id, drawing, sheet).catch(fault => faults.push(fault.message));
  }
  for (const fault of faults) {
    nextRow();
    place(8 * fault.length, label, () => write(fault, 12, '#c22'));
    console.error(fault);
  }
}
nextRow();

const ground = '<rect width="100%" height="100%" fill="#fff"/>';
writeFileSync(
  values.out,
  await press(`<svg xmlns="http://www.w3.org/2000/svg" width="${right}" height="${y}">${ground}${page}</svg>`, 'png'),
);
console.log(values.out);
