/**
 * Lays all pictures of some sheets out on one labelled PNG, each on a light and on a dark ground:
 * npm run preview -- FILE.svg [more files] [-o out.png], where `art` stands for the whole cast.
 */
import { readdirSync, writeFileSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { art, read, readCast, sizeOf } from './press/drawing.ts';
import { draw, press } from './press/press.ts';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { out: { type: 'string', short: 'o', default: '/tmp/preview.png' } },
});
const files = positionals.flatMap(file =>
  file === 'art'
    ? readdirSync(art)
        .filter(name => name.endsWith('.svg'))
        .map(name => resolve(art, name))
    : file,
);

const gap = 16;
const label = 18;
const widest = 1600;
const cast = readCast();
let [x, y, row, right] = [gap, gap, 0, 0];
let page = '';
const write = (text: string, size: number) =>
  `<text x="${x}" y="${y + label - 5}" font-size="${size}" fill="#333">${text.replaceAll('&', '&amp;')}</text>`;
const wrap = () => {
  y += row;
  [x, row] = [gap, 0];
};

for (const file of files) {
  wrap();
  page += write(basename(file), 18);
  y += label + gap / 2;
  const sheet = read(file);
  for (const [id, drawing] of sheet) {
    const { width, height } = sizeOf(drawing);
    if (x > gap && x + 2 * width + gap > widest) wrap();
    const picture = (await press(draw(drawing, sheet, cast))).toString('base64');
    page += write(`${id} ${width}×${height}`, 13);
    for (const [place, ground] of [
      [x, '#f7f3ea'],
      [x + width, '#3a4152'],
    ])
      page += `<g transform="translate(${place} ${y + label})"><rect width="${width}" height="${height}" fill="${ground}"/>
        <image width="${width}" height="${height}" href="data:image/png;base64,${picture}"/></g>`;
    x += Math.max(2 * width, 8 * (id.length + 8)) + gap;
    right = Math.max(right, x);
    row = Math.max(row, height + label + gap);
  }
}
wrap();

const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${right}" height="${y}"><rect width="100%" height="100%" fill="#fff"/>${page}</svg>`;
writeFileSync(values.out, await press(svg));
console.log(values.out);
