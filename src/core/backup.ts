import { store } from '../engine/store.ts';
import { host } from '../host/host.ts';
import { chapters, named } from './chapters.ts';
import { parsed } from './forms.ts';
import { kept } from './kept.ts';

const highestLevels = chapters.map(chapter => kept[named('lastLevel', chapter)].key);
const file = () => `${host.files.userFolder}/Storage/LocalStorage_BAK.json`;
const lastBackup = () => parsed(host.files.read(file()));

let writing = false;

/**
 * Hosts clear a game's store now and then, but rarely its files: there the highest levels lie a second time.
 * What the store has lost since the launch stays in the file.
 */
export function backUpProgress() {
  if (writing) return console.warn('文件还在写入中。。。如有更新新数据，将延迟在下次进行备份');
  writing = true;
  const last = lastBackup();
  const progress = Object.fromEntries(highestLevels.map(key => [key, store.getItem(key) ?? last?.[key]]));
  host.files.write(file(), JSON.stringify(progress), {
    complete() {
      writing = false;
      console.log('备份完成');
    },
  });
}

/** Fills the gaps of a store that looks cleared. Which levels are unlocked follows from the highest. */
export function restoreProgress() {
  if (store.length > 10) return;
  const backup = lastBackup();
  if (!backup) return console.log('没有可用的备份', file());
  for (const key of highestLevels) {
    if (store.getItem(key) || !/^\d+$/.test(backup[key])) continue;
    store.setItem(key, String(backup[key]));
    console.log('已恢复', key, backup[key]);
  }
}
