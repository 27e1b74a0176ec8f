import { onTestFinished } from 'vitest';

/**
 * Changes something for the rest of the running test: `meanwhile(machine, { isCalm: true })`. Whatever comes of the test, all
 * is then as before; what this gives brings that about earlier.
 */
export function meanwhile<Thing extends object>(thing: Thing, changes: Partial<Thing>) {
  const names = Object.keys(changes) as (keyof Thing)[];
  const before = Object.fromEntries(names.map(name => [name, thing[name]]));
  const putBack = () => void Object.assign(thing, before);
  onTestFinished(putBack);
  Object.assign(thing, changes);
  return putBack;
}
