import { createHash } from 'node:crypto';
import { readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import type { Picture, Sheet } from '../../src/engine/pictures.ts';
import { addressOf } from './address.ts';
import { type Drawings, read, readCast } from './drawing.ts';
import { type Drawn, draw, type Format, press, trace, unframed } from './press.ts';

/** One picture of a sheet, drawn and pressed when somebody asks. */
export interface Entry {
  path: string;
  format: Format;
  /**
   * A few letters that change when a picture of its sheet does. Browsers keep pictures for days: with these in its address,
   * each is asked for when there may be another one. A mark of its own for each would make the game larger.
   */
  mark(): string;
  draw(): Drawn;
  press(): Promise<Buffer>;
}

/** What the game knows of a picture. */
export async function tell({ path, mark, draw }: Entry, drawn = draw()): Promise<Picture> {
  const { overflow } = await unframed(drawn);
  return { path: `${path}?${mark()}`, width: drawn.width, height: drawn.height, overflow };
}

const picturesOf = (file: string) => [...read(file)].filter(([, { attributes }]) => attributes.type !== 'part');

function inGroups(pictures: [id: string, picture: Picture][]) {
  const table: Sheet = {};
  for (const [id, picture] of pictures) {
    const groups = id.split('.');
    const name = groups.pop()!;
    const group = groups.reduce((outer, inner) => (outer[inner] ??= {}) as Sheet, table);
    group[name] = picture;
  }
  return table;
}

/**
 * The sheets of a folder. `X.svg` lies beside the screen or level X, and each of its `<symbol id viewBox="0 0 w h">` is
 * one picture, in design pixels. A dotted id puts it into a group, `type="jpg"` suits a full background, `density="1"`
 * a soft one (the others have 2 pixels for each of the design's), `path` gives it an address of its own, and
 * `same="Other#id"` shares another sheet's. With `overflow="visible"` it is shown with what it paints beyond its viewBox,
 * and is no larger for that. `<use href>` puts in `noto:NAME`, an emoji, `cast:NAME`, a drawing of `art/` with the choices
 * that stand beside it, or `#id`, another picture of the sheet; one that is there for nothing else is a `type="part"`,
 * which no player has to fetch.
 */
export class Sheets {
  private marks = new Map<string, string>();

  constructor(
    private folder: string,
    private cast: () => Drawings = readCast,
  ) {}

  /**
   * What the game knows of a sheet: each picture's address and size, in groups where the names have dots. Of pictures that
   * are compared with each other it also tells what is drawn on them.
   */
  async table(file: string, compared = false): Promise<Sheet> {
    const cast = this.cast();
    const pictures = picturesOf(file).map(async ([id]): Promise<[string, Picture]> => {
      const entry = this.entry(file, id, cast);
      const drawn = entry.draw();
      return [id, { ...(await tell(entry, drawn)), drawn: compared ? await trace(drawn) : undefined }];
    });
    return inGroups(await Promise.all(pictures));
  }

  /** Every picture by its address. */
  all(): Map<string, Entry> {
    const cast = this.cast();
    const entries = new Map<string, Entry>();
    const places = new Map<string, string>();
    for (const file of this.files()) {
      for (const [id, { attributes }] of picturesOf(file)) {
        if (attributes.same) continue;
        const entry = this.entry(file, id, cast);
        const place = `${file}#${id}`;
        if (places.has(entry.path)) throw new Error(`${place} and ${places.get(entry.path)} share ${entry.path}`);
        entries.set(entry.path, entry);
        places.set(entry.path, place);
      }
    }
    return entries;
  }

  /** It is made once: nobody keeps pictures while the game is being developed. */
  private markOf(file: string, cast: Drawings) {
    const own = picturesOf(file).filter(([, { attributes }]) => !attributes.same);
    const draw = () => JSON.stringify(own.map(([id]) => this.entry(file, id, cast).draw()));
    const mark = this.marks.get(file) ?? createHash('sha1').update(draw()).digest('base64url').slice(0, 3);
    this.marks.set(file, mark);
    return mark;
  }

  private files() {
    return readdirSync(this.folder, { recursive: true, encoding: 'utf8' })
      .filter(file => file.endsWith('.svg'))
      .map(file => resolve(this.folder, file));
  }

  private entry(file: string, id: string, cast: Drawings): Entry {
    const sheet = read(file);
    const drawing = sheet.get(id)!;
    const { type = 'png', same, path = addressOf(basename(file, '.svg'), id, type) } = drawing.attributes;
    if (same) {
      const [name, entry] = same.split('#');
      const other = this.files().find(file => basename(file, '.svg') === name);
      if (!other || !read(other).has(entry)) throw new Error(`${file}: ${id}: there is no "${same}"`);
      return this.entry(other, entry, cast);
    }
    const format = type as Format;
    const drawn = () => {
      try {
        return draw(drawing, sheet, cast);
      } catch (fault) {
        throw new Error(`${file}: ${(fault as Error).message}`);
      }
    };
    const mark = () => this.markOf(file, cast);
    return { path, format, mark, draw: drawn, press: async () => press((await unframed(drawn())).svg, format) };
  }
}

export const sheets = new Sheets(resolve(import.meta.dirname, '../../src'));
