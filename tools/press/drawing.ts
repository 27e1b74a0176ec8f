import { readdirSync, readFileSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';
import { type Content, type Element, parse } from './xml.ts';

/** Something that can be drawn or put into a drawing: a symbol, together with what its file shares among all symbols. */
export interface Drawing {
  attributes: Record<string, string>;
  children: Content[];
}

export type Drawings = Map<string, Drawing>;

const isElement = (content: Content) => typeof content !== 'string';

const files = new Map<string, { time: number; drawings: Drawings }>();

/** The drawings of one sheet, by id. A file is read again only when it changed. */
export function read(file: string): Drawings {
  const time = statSync(file).mtimeMs;
  const known = files.get(file);
  if (known?.time === time) return known.drawings;
  try {
    const drawings = symbols(parse(readFileSync(file, 'utf8')));
    files.set(file, { time, drawings });
    return drawings;
  } catch (fault) {
    throw new Error(`${file}: ${(fault as Error).message}`);
  }
}

function symbols(contents: Content[]): Drawings {
  const elements = contents.filter(isElement);
  if (elements[0]?.name === 'svg') return symbols(elements[0].children);
  const shared = elements.filter(element => element.name !== 'symbol');
  const drawings: Drawings = new Map();
  for (const { name, attributes, children } of elements) {
    if (name !== 'symbol') continue;
    if (drawings.has(attributes.id)) throw new Error(`"${attributes.id}" is drawn twice`);
    drawings.set(attributes.id, { attributes, children: [...shared, ...children] });
  }
  return drawings;
}

const art = resolve(import.meta.dirname, '../../art');

/** The sheets of the cast. */
export const castSheets = () =>
  readdirSync(art)
    .filter(file => file.endsWith('.svg'))
    .map(file => resolve(art, file));

export function readCast(): Drawings {
  const cast: Drawings = new Map();
  for (const file of castSheets()) {
    for (const [id, drawing] of read(file)) {
      if (cast.has(id)) throw new Error(`${file}: the cast has a "${id}" already`);
      cast.set(id, drawing);
    }
  }
  return cast;
}

interface Noto {
  width: number;
  height: number;
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
}
let noto: Noto | undefined;

function emoji(name: string): Drawing | undefined {
  noto ??= createRequire(import.meta.url)('@iconify-json/noto/icons.json') as Noto;
  const icon = noto.icons[name] ?? noto.icons[noto.aliases[name]?.parent];
  return icon && { attributes: { viewBox: `0 0 ${noto.width} ${noto.height}` }, children: parse(icon.body) };
}

/** A drawing as one tree without references and placeholders; its `width` and `height` are its design size. */
export function compose(drawing: Drawing, sheet: Drawings, cast: Drawings): Element {
  let copies = 0;

  const find = (reference = '') => {
    // What the cast asks for by a name that was chosen may be the sheet's own: `place="#street"`.
    if (reference.startsWith('cast:#')) return sheet.get(reference.slice(6));
    if (reference.startsWith('noto:')) return emoji(reference.slice(5));
    if (reference.startsWith('cast:')) return cast.get(reference.slice(5));
    return sheet.get(reference.replace(/^#/, ''));
  };

  /** Somebody who is `like` something: for each choice one from the lists of the cast. */
  const looks = ({ attributes: { id } }: Drawing, chosen: Record<string, string>) => {
    const lists = chosen.like && cast.get(`like-${id}`);
    if (!lists) return {};
    const picks = Object.entries({ ...cast.get('like')?.attributes, ...lists.attributes }).map(([choice, list]) => [
      choice,
      favourite(`${id} ${chosen.like} ${choice}`, list.split(/\s+/)),
    ]);
    const all: Record<string, string> = { ...Object.fromEntries(picks), ...chosen };
    return Object.fromEntries(
      picks.map(([choice, pick]) => [choice, pick.replace(/^\{(.+)\}$/, (_, other) => all[other])]),
    );
  };

  /** What is chosen further out wins over a drawing's own defaults, so a choice reaches every part that asks for it. */
  const put = (drawing: Drawing, chosen: Record<string, string>, inside: string[]): Element => {
    const path = inside.join(' > ');
    const values = { ...drawing.attributes, ...looks(drawing, chosen), ...chosen };
    const fill = (text: string) =>
      text.replace(/\{([\w-]+)\}/g, (_, name) => {
        if (name in values) return values[name];
        throw new Error(`${path}: {${name}} has no value`);
      });

    // Each copy keeps its gradients and clips to itself.
    const own = new Set(idsIn(drawing.children));
    const copy = ++copies;
    const rename = (id: string) => (own.has(id) ? `${id}-${copy}` : id);
    const reach = (name: string, value: string) => {
      if (name === 'id') return rename(value);
      if (name.endsWith('href')) return value.replace(/^#(.+)/, (_, id) => `#${rename(id)}`);
      return value.replace(/url\(#([^)]+)\)/g, (_, id) => `url(#${rename(id)})`);
    };

    const draw = (content: Content): Content => {
      if (typeof content === 'string') return fill(content);
      const filled = Object.entries(content.attributes).map(([name, value]) => [name, fill(value)]);
      const attributes: Record<string, string> = Object.fromEntries(
        filled.map(([name, value]) => [name, reach(name, value)]),
      );
      const { href, x = '0', y = '0', width, height, ...rest } = attributes;
      if (content.name !== 'use' || own.has(content.attributes.href?.slice(1)))
        return { name: content.name, attributes, children: content.children.map(draw) };

      const found = find(href);
      if (!found) throw new Error(`${path}: there is no "${href}"`);
      if (inside.includes(href)) throw new Error(`${path}: "${href}" would never end`);
      const placed = put(found, { ...values, ...attributes }, [...inside, href]);
      Object.assign(placed.attributes, { x, y }, width && { width }, height && { height });
      return { name: 'g', attributes: rest, children: [placed] };
    };

    const children = drawing.children.map(draw);
    const { id, viewBox = frameOf(children), ...rest } = drawing.attributes;
    const [, , width, height] = viewBox.split(/[\s,]+/);
    if (!(Number(width) > 0 && Number(height) > 0)) throw new Error(`${path} needs a viewBox="0 0 width height"`);
    // Only the edge of the picture cuts: a hat may rise above the box of its wearer.
    return { name: 'svg', attributes: { overflow: 'visible', ...rest, viewBox, width, height }, children };
  };

  return put(drawing, {}, [drawing.attributes.id]);
}

/** The option that a name likes best. When a list grows, most names stay with what they had. */
function favourite(name: string, options: string[]): string {
  const liking = (option: string) => {
    let hash = 0;
    for (const letter of `${name} ${option}  `) {
      hash = Math.imul(hash ^ letter.codePointAt(0)!, 0x5bd1e995);
      hash ^= hash >>> 15;
    }
    return hash;
  };
  return options.reduce((best, option) => (liking(option) > liking(best) ? option : best));
}

const idsIn = (contents: Content[]): string[] =>
  contents.filter(isElement).flatMap(({ attributes: { id }, children }) => [...(id ? [id] : []), ...idsIn(children)]);

/** A drawing that only dresses up another one is as large as that one. */
function frameOf(children: Content[]): string {
  const [inner] = children.filter(isElement).flatMap(child => child.children.filter(isElement));
  return inner?.name === 'svg' ? `0 0 ${inner.attributes.width} ${inner.attributes.height}` : '';
}
