interface Memory {
  from: readonly unknown[];
  made: unknown;
}

let memories = new WeakMap<object, Memory>();

/** What was made for an owner is made anew only when something that it was made from has changed. */
export function remember<Thing>(owner: object, from: readonly unknown[], make: () => Thing): Thing {
  const last = memories.get(owner);
  if (last?.from.every((value, index) => value === from[index])) return last.made as Thing;
  const made = make();
  memories.set(owner, { from, made });
  return made;
}

/** All of it is made anew when it is asked for next: what was drawn may be lost. */
export function forgetAll() {
  memories = new WeakMap();
}
