import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { resolve } from 'node:path';
import { type Content, type Element, parse } from './xml.ts';

/** Something that can be drawn or put into a drawing: a symbol, together with what its file shares among all symbols. */
export interface Drawing {
  attributes: Record<string, string>;
  children: Content[];
}

export type Drawings = Map<string, Drawing>;

const art = resolve(import.meta.dirname, '../../art');

/** The sheets of the cast. */
export const castSheets = () =>
  readdirSync(art)
    .filter(file => file.endsWith('.svg'))
    .map(file => resolve(art, file));

/** The drawings of one sheet, by id. */
export function read(file: string): Drawings {
  let contents: Content[];
  try {
    contents = parse(readFileSync(file, 'utf8'));
  } catch (fault) {
    throw new Error(`${file}: ${(fault as Error).message}`);
  }
  const elements = contents.filter(content => typeof content !== 'string');
  const wrapped = elements[0]?.name === 'svg';
  const inner = wrapped ? elements[0].children.filter(content => typeof content !== 'string') : elements;
  const shared = inner.filter(element => element.name !== 'symbol');
  const drawings: Drawings = new Map();
  for (const { name, attributes, children } of inner) {
    if (name !== 'symbol') continue;
    if (drawings.has(attributes.id)) throw new Error(`${file}: "${attributes.id}" is drawn twice`);
    drawings.set(attributes.id, { attributes, children: [...shared, ...children] });
  }
  return drawings;
}

export const readCast = (): Drawings => new Map(castSheets().flatMap(file => [...read(file)]));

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

  const find = (reference: string): Drawing | undefined => {
    const [, kind, name] = /^(noto:|cast:|#)(.*)$/.exec(reference) ?? [];
    return { 'noto:': emoji, 'cast:': (id: string) => cast.get(id), '#': (id: string) => sheet.get(id) }[kind]?.(name);
  };

  /** What is chosen further out wins over a drawing's own defaults, so a choice reaches every part that asks for it. */
  const put = (drawing: Drawing, chosen: Record<string, string>, inside: string[]): Element => {
    const values = { ...drawing.attributes, ...chosen };
    const fill = (text: string) =>
      text.replace(/\{([\w-]+)\}/g, (_, name) => {
        if (name in values) return values[name];
        throw new Error(`{${name}} has no value in ${inside.join(' > ')}`);
      });

    // Each copy keeps its gradients and clips to itself.
    const own = new Set(idsIn(drawing.children));
    const copy = ++copies;
    const rename = (id: string) => (own.has(id) ? `${id}-${copy}` : id);
    const reach = (name: string, value: string) =>
      name === 'id'
        ? rename(value)
        : name.endsWith('href')
          ? value.replace(/^#(.+)/, (_, id) => `#${rename(id)}`)
          : value.replace(/url\(#([^)]+)\)/g, (_, id) => `url(#${rename(id)})`);

    const draw = (content: Content): Content => {
      if (typeof content === 'string') return fill(content);
      const attributes: Record<string, string> = {};
      for (const name in content.attributes) attributes[name] = fill(content.attributes[name]);
      const { href, x = '0', y = '0', width, height, ...rest } = attributes;
      if (content.name === 'use' && !own.has(href?.slice(1))) {
        const found = find(href);
        if (!found) throw new Error(`There is no "${href}" for ${inside.join(' > ')}`);
        if (inside.includes(href)) throw new Error(`${[...inside, href].join(' > ')} never ends`);
        const placed = put(found, { ...values, ...attributes }, [...inside, href]);
        Object.assign(placed.attributes, { x, y }, width && { width }, height && { height });
        return { name: 'g', attributes: rest, children: [placed] };
      }
      for (const name in attributes) attributes[name] = reach(name, attributes[name]);
      return { name: content.name, attributes, children: content.children.map(draw) };
    };

    const children = drawing.children.map(draw);
    const { id, viewBox = frameOf(children), ...rest } = drawing.attributes;
    const [, , width, height] = viewBox?.split(/[\s,]+/) ?? [];
    if (!(Number(width) > 0 && Number(height) > 0))
      throw new Error(`${inside.join(' > ')} has no viewBox="0 0 width height"`);
    return { name: 'svg', attributes: { ...rest, viewBox, width, height }, children };
  };

  return put(drawing, {}, [drawing.attributes.id]);
}

const idsIn = (contents: Content[]): string[] =>
  contents.flatMap(content =>
    typeof content === 'string' ? [] : [content.attributes.id ?? [], idsIn(content.children)].flat(),
  );

/** A drawing that only dresses up another one is as large as that one. */
function frameOf(children: Content[]): string | undefined {
  for (const child of children) {
    const inner = typeof child !== 'string' && child.children[0];
    if (inner && typeof inner !== 'string' && inner.name === 'svg')
      return `0 0 ${inner.attributes.width} ${inner.attributes.height}`;
  }
}
