import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, resolve } from 'node:path';
import type { Sharp } from 'sharp';
import { compose, type Drawing, type Drawings } from './drawing.ts';
import { gridOf, type Print, seeing, silhouetteOf } from './silhouette.ts';
import { print } from './xml.ts';

const cache = resolve(import.meta.dirname, '../../.cache/press');

/** Several processes may press at once: nobody sees half a file. */
function keep(file: string, content: string | Buffer) {
  writeFileSync(`${file}.${process.pid}`, content);
  renameSync(`${file}.${process.pid}`, file);
}

/** Words inside pictures are set in the project's own font, whatever the machine has installed. */
function bringFont() {
  const fonts = dirname(
    createRequire(import.meta.url).resolve('@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf'),
  );
  mkdirSync(cache, { recursive: true });
  process.env.FONTCONFIG_FILE = resolve(cache, 'fonts.conf');
  keep(
    process.env.FONTCONFIG_FILE,
    `<?xml version="1.0"?><fontconfig><dir>${fonts}</dir><cachedir>${cache}/fonts</cachedir></fontconfig>`,
  );
}
bringFont();
const { default: sharp } = await import('sharp');
// Many small pictures at once are quicker than many hands on one.
sharp.concurrency(1);

/** A drawing as SVG, with its size in design pixels. */
export interface Drawn {
  svg: string;
  width: number;
  height: number;
}

/** A drawing as a picture of its own, at twice its design size unless it says otherwise. */
export function draw(drawing: Drawing, sheet: Drawings, cast: Drawings): Drawn {
  const picture = compose(drawing, sheet, cast);
  const [width, height] = [Number(picture.attributes.width), Number(picture.attributes.height)];
  const { density = 2 } = drawing.attributes;
  Object.assign(picture.attributes, {
    xmlns: 'http://www.w3.org/2000/svg',
    width: `${Number(density) * width}`,
    height: `${Number(density) * height}`,
  });
  return { svg: print(picture), width, height };
}

/**
 * Pictures of a few flat colours stay small as a palette. They are not dithered: that gives plain walls stains, and lets
 * solid things shine through. Full backgrounds are smaller as photographs.
 */
const formats = {
  png: { palette: true, quality: 92, dither: 0, effort: 5 },
  jpg: { quality: 85, mozjpeg: true },
};
export type Format = keyof typeof formats;

/** What is made of a drawing in one way is made only once. */
async function once(svg: string, how: object, ending: string, make: () => Promise<Buffer>) {
  const key = createHash('sha1').update(JSON.stringify(how)).update(svg).digest('hex');
  const file = resolve(cache, `${key}.${ending}`);
  if (existsSync(file)) return readFileSync(file);
  const bytes = await make();
  keep(file, bytes);
  return bytes;
}

/** Turns a drawing into the bytes of a picture. */
export const press = (svg: string, format: Format): Promise<Buffer> =>
  once(svg, formats[format], format, () => {
    const picture = sharp(Buffer.from(svg));
    return (format === 'jpg' ? picture.jpeg(formats.jpg) : picture.png(formats.png)).toBuffer();
  });

const printOf = (picture: Sharp, width: number, height: number): Promise<Print> =>
  picture.resize({ width, height, fit: 'fill' }).ensureAlpha().extractChannel('alpha').raw().toBuffer();

/** How solid a pressed picture is, looked at in so many pixels. */
export const opacities = (pressed: Buffer, width: number, height: number) => printOf(sharp(pressed), width, height);

/** Which squares of a drawing are drawn on, as the game knows it; nothing where all of them are. */
export async function trace({ svg, width, height }: Drawn): Promise<string | undefined> {
  const traced = await once(svg, seeing, 'bits', async () => {
    const grid = gridOf(width, height);
    const small = sharp(Buffer.from(svg), { density: 72 / 4 });
    const print = await printOf(small, seeing.pixels * grid.columns, seeing.pixels * grid.rows);
    return silhouetteOf(print, grid) ?? Buffer.alloc(0);
  });
  return traced.length ? traced.toString('base64') : undefined;
}
