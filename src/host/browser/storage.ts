import { extras } from 'virtual:late';
import { type KeyValueStore, memoryStore } from '../../engine/store.ts';
import { answerWith, grant, refuse } from '../answers.ts';
import type { Files } from '../host.ts';
import { showToast } from './toast.ts';

/** The browser's own storage, or one with room for nothing where it lends none. */
function lend(): KeyValueStore {
  try {
    localStorage.getItem('');
    return localStorage;
  } catch (refusal) {
    return {
      ...memoryStore(),
      setItem() {
        throw refusal;
      },
    };
  }
}

const place = lend();
const FOLDER = 'ttfile://user';
const isFile = (name: string) => name.startsWith(FOLDER);
const everything = () => Array.from({ length: place.length }, (_, index) => place.key(index)!);
/** Of the game's texts. */
export const names = () => everything().filter(name => !isFile(name));

/** What found no room, and what has stood in its place since: remembered until the page is closed. */
const unsaved = new Map<string, { text: string; over: string | null }>();
const remember = (name: string, text: string) => unsaved.set(name, { text, over: place.getItem(name) });

/** Where another tab has written since, that counts. */
function read(name: string) {
  const kept = place.getItem(name);
  const own = unsaved.get(name);
  return own?.over === kept ? own.text : kept;
}

/** A downloaded file is its own address, with all of its content. */
const isDownload = (text: string) => text.startsWith('data:');

/** What was downloaded can be had again. Tells whether there was any. */
function makeRoom() {
  const downloads = everything().filter(name => isFile(name) && isDownload(place.getItem(name)!));
  for (const name of downloads) {
    const text = place.getItem(name)!;
    place.removeItem(name);
    remember(name, text);
  }
  return downloads.length > 0;
}

let isKnown = false;

/** What is not kept now may never be: the player hears of it once. */
function tellOfLoss(error: unknown) {
  if (isKnown) return;
  isKnown = true;
  console.error('[storage] 无法保存', error);
  showToast('浏览器没能保存进度\n关闭页面后会丢失', 5);
}

function keep(name: string, text: string): boolean {
  try {
    place.setItem(name, text);
    unsaved.delete(name);
    return true;
  } catch (error) {
    if (isDownload(text)) return false;
    if (makeRoom()) return keep(name, text);
    // A file is a copy: the progress itself lies in the store.
    if (!isFile(name)) tellOfLoss(error);
    return false;
  }
}

/** Keeps what has found no room so far; tells whether the page can go now without a loss. */
export function keepAll() {
  const lasting = [...unsaved].filter(([name, { text, over }]) => !isDownload(text) && place.getItem(name) === over);
  return lasting.every(([name, { text }]) => keep(name, text));
}

/** The game's texts. The files lie in the same place, but are none of them: clearing these leaves those. */
export const browserStore: KeyValueStore = {
  getItem: read,
  setItem(name, text) {
    if (!keep(name, text)) remember(name, text);
  },
  removeItem(name) {
    unsaved.delete(name);
    place.removeItem(name);
  },
  clear() {
    for (const name of [...unsaved.keys(), ...names()]) if (!isFile(name)) browserStore.removeItem(name);
  },
  key: index => names()[index] ?? null,
  get length() {
    return names().length;
  },
};

/** Tells whenever another tab has changed one of the game's texts. */
export const onOtherTab = (tell: () => void) =>
  addEventListener('storage', ({ key }) => {
    if (!key || !isFile(key)) tell();
  });

function write(operation: string, path: string, text: string, answers?: Parameters<Files['write']>[2]) {
  if (keep(path, text)) grant(operation, answers, {});
  else refuse(operation, answers, 'no room');
}

export const browserFiles: Files = {
  userFolder: FOLDER,
  exists: path => read(path) !== null,
  read: path => read(path) ?? undefined,
  write: (path, text, answers) => write('writeFile', path, text, answers),
  download: (url, answers) =>
    answerWith(
      'downloadFile',
      answers,
      extras().then(async ({ wholeAddressOf }) => ({ tempFilePath: await wholeAddressOf(url) })),
    ),
  save: (temporary, path, answers) => write('saveFile', path, temporary, answers),
  addressOf: path => read(path) ?? path,
};
