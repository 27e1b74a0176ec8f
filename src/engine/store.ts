/** The form of the browser's own storage: texts under names. */
export type KeyValueStore = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear' | 'key' | 'length'>;

/** Forgets everything with the page: for tests, and where the browser lends no storage. */
export function memoryStore(entries: Record<string, string> = {}): KeyValueStore {
  const texts = new Map(Object.entries(entries));
  return {
    getItem: key => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, String(text)),
    removeItem: key => void texts.delete(key),
    clear: () => texts.clear(),
    key: index => [...texts.keys()][index] ?? null,
    get length() {
      return texts.size;
    },
  };
}

/** Where the game's texts are kept. Choose with `keepIn` before anything reads. */
export let store: KeyValueStore = memoryStore();

export function keepIn(place: KeyValueStore) {
  store = place;
}
