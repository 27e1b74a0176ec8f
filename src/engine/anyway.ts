/** Does it for each of them, whatever fails: a fault in one costs none of the others, and is thrown at the end. */
export function forEachAnyway<Thing>(things: Iterable<Thing>, act: (thing: Thing) => void) {
  const faults: unknown[] = [];
  for (const thing of things)
    try {
      act(thing);
    } catch (fault) {
      faults.push(fault);
    }
  if (faults.length) throw faults.length > 1 ? new AggregateError(faults, String(faults[0])) : faults[0];
}
