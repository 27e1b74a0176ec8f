import type { Component, ComponentClass } from './component.ts';
import { Node } from './node.ts';

type Kind = typeof Node | ComponentClass;
interface Maybe<K extends Kind = Kind> {
  maybe: K;
}

/** What a script calls its nodes, and which kind of thing it expects there; `[Node]` is a list. */
export type Fields = Record<string, Kind | [Kind] | Maybe>;

type Found<K> = K extends abstract new (...args: any[]) => infer Thing ? Thing : never;
type Bound<F extends Fields> = {
  [Name in keyof F]: F[Name] extends [infer K]
    ? Found<K>[]
    : F[Name] extends Maybe<infer K>
      ? Found<K> | undefined
      : Found<F[Name]>;
};

/** A node that some scenes leave out. */
export const maybe = <K extends Kind>(kind: K): Maybe<K> => ({ maybe: kind });

type Statics<Class> = { [Name in Exclude<keyof Class, 'prototype'>]: Class[Name] };

/** A base class with one typed field for each name; they are bound to the nodes when the scene is built. */
export function bound<F extends Fields, Base extends ComponentClass>(fields: F, base: Base) {
  const WithFields = class extends (base as unknown as typeof Component) {
    static fields = { ...(base as { fields?: Fields }).fields, ...fields };
  };
  return WithFields as unknown as Statics<Base> & (new () => InstanceType<Base> & Bound<F>);
}

function thing(node: Node, kind: Kind) {
  return kind === Node ? node : node.get(kind as ComponentClass);
}

function find(root: Node, name: string, field: Fields[string]) {
  if (Array.isArray(field))
    return [...root.branch()].filter(node => node.lists.includes(name)).map(node => strictly(node, name, field[0]));
  const node = root.named(name);
  if ('maybe' in field) return node && strictly(node, name, field.maybe);
  if (!node) throw new Error(`${root.name} has no node "${name}"`);
  return strictly(node, name, field);
}

function strictly(node: Node, name: string, kind: Kind) {
  const found = thing(node, kind);
  if (!found) throw new Error(`"${name}" is no ${kind.name}`);
  return found;
}

/** Puts a script on the root of what it rules, with all its fields bound. */
export function attachScript<Script extends Component>(root: Node, script: Script): Script {
  const { fields = {} } = script.constructor as { fields?: Fields };
  for (const [name, field] of Object.entries(fields)) {
    if (name in script) throw new Error(`${root.name}: "${name}" means something else to every script`);
    Object.assign(script, { [name]: find(root, name, field) });
  }
  return root.attach(script);
}
