/**
 * Turns XML text into a tree of elements and strings, and such a tree back into text. The reader
 * cuts the source into tokens and keeps a stack of open elements, the last of which receives what
 * comes next; the writer descends through the children. Comments and declarations are dropped in
 * reading.
 */
export interface Element {
  name: string;
  attributes: Record<string, string>;
  children: Content[];
}
export type Content = Element | string;

/**
 * The lone < comes last, so it matches only where no whole tag does, and damage is reported
 * instead of skipped.
 */
const token =
  /<!--[\s\S]*?-->|<[?!][^>]*>|<\/(?<end>[\w:.-]+)\s*>|<(?<begin>[\w:.-]+)(?<attributes>(?:\s+[\w:.-]+\s*=\s*(?:"[^"<]*"|'[^'<]*'))*)\s*(?<empty>\/?)>|(?<text>[^<]+)|</g;
const attribute = /([\w:.-]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g;

/** Reads XML into a tree. Entities stay as written, so that what is printed again is what was read. */
export function parse(source: string): Content[] {
  const root: Element = { name: '', attributes: {}, children: [] };
  const open = [root];
  for (const { 0: all, index, groups } of source.matchAll(token)) {
    const { begin, end, attributes, empty, text } = groups!;
    const inner = open.slice(-1)[0];
    if (text) inner.children.push(text);
    else if (begin) {
      const element: Element = { name: begin, attributes: {}, children: [] };
      for (const [, name, double, single] of attributes.matchAll(attribute))
        element.attributes[name] = double ?? single;
      inner.children.push(element);
      if (!empty) open.push(element);
    } else if (all === '<' || (end && end !== inner.name)) {
      const line = source.slice(0, index).split('\n').length;
      throw new Error(`line ${line}: ${end ? `</${end}> where ${inner.name || 'nothing'} is open` : 'a damaged tag'}`);
    } else if (end) open.pop();
  }
  // The nameless root is never popped, since no end tag matches its empty name.
  if (open.length > 1) throw new Error(`<${open.slice(-1)[0].name}> is never closed`);
  return root.children;
}

export const print = (content: Content): string => {
  if (typeof content === 'string') return content;
  const attributes = Object.entries(content.attributes).map(
    ([name, value]) => ` ${name}="${value.replaceAll('"', '&quot;')}"`,
  );
  return `<${content.name}${attributes.join('')}>${content.children.map(print).join('')}</${content.name}>`;
};
