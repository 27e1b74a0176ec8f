import { events } from '../engine/events.ts';
import { store } from '../engine/store.ts';
import { parsed } from './forms.ts';

export const Event = Object.freeze({
  Update: 'GameConfigEventUpdate',
  UpdateVirtualCoinKey: 'GameConfigEventUpdateVirtualcoinkey',
  UpdatePropTipsCard: 'GameConfigEventUpdatePropTipsCard',
});

/** The game's texts in the store, by their keys. A write is announced before it is done. */
export const storedTexts = {
  getItem: (key: string) => store.getItem(key),
  setItem(key: string, text: string) {
    events.emit(Event.Update);
    store.setItem(key, text);
  },
  /** Writes only where nothing stands yet, and without a word; gives what stood there. */
  initItem(key: string, text: string) {
    const found = store.getItem(key);
    if (!found) store.setItem(key, text);
    return found;
  },

  getIntItem: (key: string) => Number.parseInt(store.getItem(key) ?? '', 10),
  setIntItem: (key: string, number: number) => storedTexts.setItem(key, String(number)),
  getFloatItem: (key: string) => Number.parseFloat(store.getItem(key) ?? ''),
  setFloatItem: (key: string, number: number) => storedTexts.setItem(key, String(number)),
  getStringItem: (key: string) => store.getItem(key) ?? '',
  setStringItem: (key: string, text: string) => storedTexts.setItem(key, text),

  getObjectItem: (key: string) => parsed(store.getItem(key)),
  setObjectItem: (key: string, value: unknown) => storedTexts.setItem(key, JSON.stringify(value)),
  /** Replaces a text that can't be read; a missing one stays missing. */
  initObjectItem<Value>(key: string, otherwise: Value): Value | undefined {
    if (store.getItem(key) === null) return undefined;
    const found = storedTexts.getObjectItem(key);
    if (found === undefined) storedTexts.setObjectItem(key, otherwise);
    return found ?? otherwise;
  },
};
