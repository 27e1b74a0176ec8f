import { store } from '../engine/store.ts';
import { host } from '../host/host.ts';
import { chapters, named } from './chapters.ts';
import { asCount, parsed } from './forms.ts';
import { comfort, savegame, unlockUpToHighest } from './savegame.ts';

const file = () => `${host.files.userFolder}/Storage/LocalStorage_BAK.json`;
const keyOf = (chapter: (typeof chapters)[number]) => savegame[named('lastLevel', chapter)].key;

/** The highest level that stands under the key: 0 where there is none, or none that can be read. */
const levelIn = (text: unknown) => asCount(Number.parseInt(String(text), 10)) ?? 0;
const inStore = (key: string) => levelIn(store.getItem(key));
const inBackup = (): ((key: string) => number) => {
  const backup = parsed(host.files.read(file()));
  return key => levelIn(backup?.[key]);
};

let writing = false;

/**
 * Hosts clear a game's store now and then, but rarely its files: there the highest levels lie a second time.
 * What the store has lost since the launch stays in the file.
 */
export function backUpProgress() {
  if (writing) return console.warn('文件还在写入中。。。如有更新新数据，将延迟在下次进行备份');
  writing = true;
  const backup = inBackup();
  const progress = chapters.map(keyOf).map(key => [key, String(Math.max(inStore(key), backup(key)))]);
  host.files.write(file(), JSON.stringify(Object.fromEntries(progress)), {
    complete() {
      writing = false;
      console.log('备份完成');
    },
  });
}

/** Whatever was cleared or damaged: of each chapter the higher level counts, with all that is unlocked up to it. */
export function restoreProgress() {
  comfort();
  const backup = inBackup();
  for (const chapter of chapters) {
    const key = keyOf(chapter);
    const highest = backup(key);
    if (highest <= inStore(key)) continue;
    store.setItem(key, String(highest));
    unlockUpToHighest(chapter);
    console.log('已恢复', key, highest);
  }
}

/** The game begins anew, and nothing brings the old one back. */
export function deleteProgress() {
  store.clear();
  host.files.write(file(), '{}');
}
