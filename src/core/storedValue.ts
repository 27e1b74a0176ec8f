import { store } from '../engine/store.ts';
import { parsed } from './forms.ts';
import { storedTexts } from './storedTexts.ts';

/** A value that outlives the launch. `read` makes the best of whatever stands in the store, be it nothing. */
function storedValue<Value>(
  key: string,
  read: (text: string) => Value,
  write: (value: Value) => string = JSON.stringify,
) {
  const get = () => read(store.getItem(key) ?? '');
  const set = (value: Value) => storedTexts.setItem(key, write(value));
  return {
    key,
    get,
    set,
    /** Back to what a new player has. */
    reset: () => set(read('')),
    /** Puts into the store what was made of it, so that a new player's store is whole and a damaged one is again. */
    settle() {
      const found = store.getItem(key);
      const sound = write(get());
      if (found === sound) return;
      if (found) console.warn(`【存档】已修复 ${key}`);
      store.setItem(key, sound);
    },
  };
}

interface Limits {
  /** What lies below this or beyond that can't be read … */
  least?: number;
  most?: number;
  /** … and becomes this; without it, what a new player has. */
  unreadable?: number;
  /** Who has gone further in another version stands here in this one; the store keeps how far he was. */
  end?: number;
}

export function storedNumber(
  key: string,
  initial: number | (() => number) = 0,
  { least = 0, most = Number.MAX_SAFE_INTEGER, unreadable, end = most }: Limits = {},
) {
  const first = () => (typeof initial === 'function' ? initial() : initial);
  const readable = (text: string | null) => {
    const number = Number.parseInt(text ?? '', 10);
    return number >= least && number <= most ? number : undefined;
  };
  const read = (text: string) => readable(text) ?? (text ? unreadable : undefined) ?? first();
  const number = storedValue(key, read, String);
  return {
    ...number,
    get: () => Math.min(number.get(), end),
    /** The number that a text holds, if it can be one of these. */
    readable,
    add: (more = 1) => number.set(number.get() + more),
    /** Only ever upwards; tells whether it went there. */
    raise(to: number) {
      const higher = to > number.get();
      if (higher) number.set(to);
      return higher;
    },
  };
}

/** A record or a list; `form` gets what was parsed, or nothing. */
export const storedRecord = <Value>(key: string, form: (found: any) => Value) =>
  storedValue(key, text => form(parsed(text)));
