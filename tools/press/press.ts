import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, resolve } from 'node:path';
import type { Sharp } from 'sharp';
import type { Overflow } from '../../src/engine/pictures.ts';
import { compose, type Drawing, type Drawings } from './drawing.ts';
import { gridOf, type Print, seeing, silhouetteOf } from './silhouette.ts';
import { print } from './xml.ts';

const cache = resolve(import.meta.dirname, '../../.cache/press');

/** Several processes may press at once: nobody sees half a file. */
function keep(file: string, content: string | Buffer) {
  writeFileSync(`${file}.${process.pid}`, content);
  renameSync(`${file}.${process.pid}`, file);
}

/** Words inside pictures are set in the project's own fonts, whatever the machine has installed. */
function bringFonts() {
  const chinese = createRequire(import.meta.url).resolve(
    '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf',
  );
  const zero = resolve(import.meta.dirname, '../../art/fonts/zero.ttf');
  mkdirSync(cache, { recursive: true });
  process.env.FONTCONFIG_FILE = resolve(cache, 'fontconfig.xml');
  keep(
    process.env.FONTCONFIG_FILE,
    `<?xml version="1.0"?><fontconfig><dir>${dirname(chinese)}</dir><dir>${dirname(zero)}</dir><cachedir>${cache}/fonts</cachedir>
      <match><edit name="family" mode="append" binding="strong"><string>ZCOOL KuaiLe</string></edit></match></fontconfig>`,
  );
}
bringFonts();
const { default: sharp } = await import('sharp');
// Many small pictures at once are quicker than many hands on one.
sharp.concurrency(1);

/** A drawing as SVG up to its frame, whose size is in design pixels. */
export interface Drawn {
  svg: string;
  width: number;
  height: number;
  /** Pixels of its picture for each of the design's. */
  density: number;
  /** What it paints beyond its frame is shown as well. */
  overflows: boolean;
}

const xmlns = 'http://www.w3.org/2000/svg';

/** The Chinese font draws a 0 as a square, like the character for a mouth: here it gets a round one. */
const withRoundZeros = (svg: string) =>
  svg.replace(/<text\b.*?<\/text>/gs, text =>
    text.replace(/>[^<]*0[^<]*</g, words => words.replace(/0+/g, '<tspan style="font-family:Pangolin">$&</tspan>')),
  );

/** A drawing as a picture of its own, at twice its design size unless it says otherwise. */
export function draw(drawing: Drawing, sheet: Drawings, cast: Drawings): Drawn {
  const picture = compose(drawing, sheet, cast);
  const [width, height] = [Number(picture.attributes.width), Number(picture.attributes.height)];
  const density = Number(drawing.attributes.density ?? 2);
  Object.assign(picture.attributes, { xmlns, width: `${density * width}`, height: `${density * height}` });
  return {
    svg: withRoundZeros(print(picture)),
    width,
    height,
    density,
    overflows: drawing.attributes.overflow === 'visible',
  };
}

/** The drawing with more around its frame: so many design pixels to the left, above, to the right and below. */
function withRoom({ svg, width, height, density }: Drawn, room: Overflow) {
  const [left, top, right, bottom] = room.map(pixels => density * pixels);
  const [across, down] = [left + density * width + right, top + density * height + bottom];
  return `<svg xmlns="${xmlns}" width="${across}" height="${down}" viewBox="${-left} ${-top} ${across} ${down}">${svg}</svg>`;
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

/** The same in fewer bytes, for where no name promises a format: to the pixel, or to the eye where it is a photograph. */
export async function shrink(pressed: Buffer) {
  const picture = sharp(pressed);
  const lossless = (await picture.metadata()).format !== 'jpeg';
  const shrunk = await picture.webp({ lossless, quality: 90, effort: 6 }).toBuffer();
  return shrunk.length < pressed.length ? shrunk : pressed;
}

/** How far it paints beyond its frame, in design pixels; further than it is large it never does. */
async function reachOf(drawn: Drawn): Promise<Overflow> {
  const { svg, width, height, density } = drawn;
  const reach = await once(svg, { around: 1 }, 'reach', async () => {
    const around = sharp(Buffer.from(withRoom(drawn, [width, height, width, height])), { density: 72 / density });
    const { info } = await around.trim({ background: '#0000', threshold: 0 }).toBuffer({ resolveWithObject: true });
    const [left, top] = [info.trimOffsetLeft!, info.trimOffsetTop!];
    const sides = [width + left, height + top, info.width - left - 2 * width, info.height - top - 2 * height];
    return Buffer.from(JSON.stringify(sides.map(pixels => Math.max(0, pixels))));
  });
  return JSON.parse(reach.toString());
}

/** The drawing as it is shown, and how far it then reaches beyond its frame, in parts of its size. */
export async function unframed(drawn: Drawn): Promise<{ svg: string; overflow?: Overflow }> {
  const reach = drawn.overflows && (await reachOf(drawn));
  if (!reach || Math.max(...reach) === 0) return { svg: drawn.svg };
  const parts = reach.map((pixels, side) => +(pixels / (side % 2 ? drawn.height : drawn.width)).toFixed(4));
  return { svg: withRoom(drawn, reach), overflow: parts as Overflow };
}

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
