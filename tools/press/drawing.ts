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

export const art = resolve(import.meta.dirname, '../../art');

/** The drawings of one file, by id. */
export function read(file: string): Drawings {
  let contents: Content[];
  try {
    contents = parse(readFileSync(file, 'utf8'));
  } catch (fault) {
    throw new Error(`${file}: ${(fault as Error).message}`);
  }
  const elements = contents.filter(content => typeof content !== 'string');
  const inner =
    elements[0]?.name === 'svg' ? elements[0].children.filter(content => typeof content !== 'string') : elements;
  const shared = inner.filter(element => element.name !== 'symbol');
  const drawings: Drawings = new Map();
  for (const { name, attributes, children } of inner) {
    if (name !== 'symbol') continue;
    if (drawings.has(attributes.id)) throw new Error(`${file}: "${attributes.id}" is drawn twice`);
    drawings.set(attributes.id, { attributes, children: [...shared, ...children] });
  }
  return drawings;
}

/** The cast: every drawing in `art/`. */
export function readCast(): Drawings {
  const files = readdirSync(art).filter(file => file.endsWith('.svg'));
  return new Map(files.flatMap(file => [...read(resolve(art, file))]));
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

export function sizeOf({ attributes }: Drawing): { width: number; height: number } {
  const [, , width, height] = (attributes.viewBox ?? '').split(/[\s,]+/).map(Number);
  if (!(width > 0 && height > 0)) throw new Error(`"${attributes.id}" has no viewBox="0 0 width height"`);
  return { width, height };
}

/** Draws a drawing of one sheet as a tree without references, placeholders or double ids. */
export function compose(drawing: Drawing, sheet: Drawings, cast: Drawings): Element {
  let copies = 0;

  const find = (reference: string): Drawing | undefined => {
    const [, kind, name] = /^(noto:|cast:|#)(.*)$/.exec(reference) ?? [];
    return kind === 'noto:'
      ? emoji(name)
      : kind === 'cast:'
        ? cast.get(name)
        : kind === '#'
          ? sheet.get(name)
          : undefined;
  };

  const put = (drawing: Drawing, given: Record<string, string>, inside: string[]): Element => {
    const values = { ...drawing.attributes, ...given };
    const copy = ++copies;
    const fill = (text: string) =>
      text.replace(/\{([\w-]+)\}/g, (_, name) => {
        if (name in values) return values[name];
        throw new Error(`{${name}} has no value in ${inside.join(' > ')}`);
      });

    const own = new Set<string>();
    const collect = (content: Content) => {
      if (typeof content === 'string') return;
      if (content.attributes.id) own.add(content.attributes.id);
      content.children.forEach(collect);
    };
    drawing.children.forEach(collect);
    const rename = (name: string) => (own.has(name) ? `${name}-${copy}` : name);

    const draw = (content: Content): Content => {
      if (typeof content === 'string') return fill(content);
      const attributes = Object.fromEntries(
        Object.entries(content.attributes).map(([name, value]) => [name, fill(value)]),
      );
      const reference = attributes.href ?? attributes['xlink:href'];
      if (content.name === 'use' && !(reference?.startsWith('#') && own.has(reference.slice(1)))) {
        const found = reference && find(reference);
        if (!found) throw new Error(`no drawing "${reference}" for ${inside.join(' > ')}`);
        if (inside.includes(reference)) throw new Error(`${[...inside, reference].join(' > ')} never ends`);
        const { href, 'xlink:href': _, x = '0', y = '0', width, height, ...rest } = attributes;
        const size = sizeOf(found);
        const placed = put(found, attributes, [...inside, reference]);
        Object.assign(placed.attributes, { x, y, width: width ?? `${size.width}`, height: height ?? `${size.height}` });
        return { name: 'g', attributes: rest, children: [placed] };
      }
      for (const name in attributes) {
        attributes[name] = attributes[name].replace(/url\(#([^)]+)\)/g, (_, id) => `url(#${rename(id)})`);
        if (name === 'id') attributes.id = rename(attributes.id);
        if (name.endsWith('href')) attributes[name] = attributes[name].replace(/^#(.+)/, (_, id) => `#${rename(id)}`);
      }
      return { name: content.name, attributes, children: content.children.map(draw) };
    };

    const { id, ...attributes } = drawing.attributes;
    return { name: 'svg', attributes, children: drawing.children.map(draw) };
  };

  return put(drawing, {}, [drawing.attributes.id]);
}
