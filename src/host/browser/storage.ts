import { type KeyValueStore, memoryStore } from '../../engine/store.ts';
import { answerWith, grant, refuse } from '../answers.ts';
import type { Files } from '../host.ts';

/** The browser's own storage, or one that forgets with the page where it lends none. */
function lend(): KeyValueStore {
  try {
    localStorage.getItem('');
    return localStorage;
  } catch {
    console.warn('[storage] 浏览器不允许保存数据，关闭页面后进度会丢失');
    return memoryStore();
  }
}

const place = lend();
const FOLDER = 'ttfile://user';
const names = () =>
  Array.from({ length: place.length }, (_, index) => place.key(index)!).filter(name => !name.startsWith(FOLDER));

function keep(name: string, text: string) {
  try {
    place.setItem(name, text);
    return true;
  } catch (error) {
    console.error('[storage] 无法保存', name, error);
    return false;
  }
}

/** What found no room: remembered until the page is closed. */
const unsaved = memoryStore();

/** The game's texts. The files lie in the same place, but are none of them: clearing these leaves those. */
export const browserStore: KeyValueStore = {
  getItem: name => unsaved.getItem(name) ?? place.getItem(name),
  setItem(name, text) {
    unsaved.removeItem(name);
    if (!keep(name, text)) unsaved.setItem(name, text);
  },
  removeItem(name) {
    unsaved.removeItem(name);
    place.removeItem(name);
  },
  clear() {
    unsaved.clear();
    for (const name of names()) place.removeItem(name);
  },
  key: index => names()[index] ?? null,
  get length() {
    return names().length;
  },
};

async function toText(address: string) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${answer.status}`);
  const content = await answer.blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}

function write(operation: string, path: string, text: string, answers?: Parameters<Files['write']>[2]) {
  if (keep(path, text)) grant(operation, answers, {});
  else refuse(operation, answers, 'no room');
}

/** A downloaded file is its own address, with all of its content. */
export const browserFiles: Files = {
  userFolder: FOLDER,
  exists: path => place.getItem(path) !== null,
  read: path => place.getItem(path) ?? undefined,
  write: (path, text, answers) => write('writeFile', path, text, answers),
  download: (url, answers) =>
    answerWith(
      'downloadFile',
      answers,
      toText(url).then(tempFilePath => ({ tempFilePath })),
    ),
  save: (temporary, path, answers) => write('saveFile', path, temporary, answers),
};
