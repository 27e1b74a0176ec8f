import { store } from '../engine/store.ts';
import { host } from '../host/host.ts';
import { type Chapter, chapters, levelCountOf, named } from './chapters.ts';
import { asRecord, parsed } from './forms.ts';
import { addLevels, asLevels, comfort, savegame, unlockUpToHighest, upTo } from './savegame.ts';

const file = () => `${host.files.userFolder}/Storage/LocalStorage_BAK.json`;

/** What lies there a second time of a chapter. */
const kept = (chapter: Chapter) => ({
  lastLevel: savegame[named('lastLevel', chapter)],
  wonLevels: savegame[named('wonLevels', chapter)],
});

/** How far the player has come in a chapter. The highest level is 0 where there is none, or none that can be read. */
interface Reached {
  highest: number;
  won(): number[];
}

function inStore(chapter: Chapter): Reached {
  const { lastLevel, wonLevels } = kept(chapter);
  const highest = lastLevel.readable(store.getItem(lastLevel.key)) ?? 0;
  return { highest, won: () => (highest ? wonLevels.get() : []) };
}

const readBackup = () => (asRecord(parsed(host.files.read(file()))) ?? {}) as Record<string, string>;

function inBackup(backup: Record<string, string>, chapter: Chapter): Reached {
  const { lastLevel, wonLevels } = kept(chapter);
  const highest = lastLevel.readable(backup[lastLevel.key]) ?? 0;
  // Older ones know only how far the player has come.
  const won = () =>
    asLevels(parsed(backup[wonLevels.key])) ?? upTo(Math.min(highest, levelCountOf(chapter) + 1)).slice(0, -1);
  return { highest, won };
}

/** Milliseconds after which a file is given up of which the host has told nothing more. */
const PATIENCE = 10_000;
/** When the file was begun that is being written. */
let begun = Number.NEGATIVE_INFINITY;

/**
 * Hosts clear a game's store now and then, but rarely its files: there the progress lies a second time.
 * What the store has lost since the launch stays in the file, as do chapters that only another version has.
 */
export function backUpProgress() {
  if (performance.now() - begun < PATIENCE)
    return console.warn('文件还在写入中。。。如有更新新数据，将延迟在下次进行备份');
  begun = performance.now();
  const backup = readBackup();
  const progress = chapters.flatMap(chapter => {
    const { lastLevel, wonLevels } = kept(chapter);
    const [now, before] = [inStore(chapter), inBackup(backup, chapter)];
    return [
      [lastLevel.key, String(Math.max(now.highest, before.highest))],
      [wonLevels.key, JSON.stringify([...new Set([...before.won(), ...now.won()])])],
    ];
  });
  host.files.write(file(), JSON.stringify({ ...backup, ...Object.fromEntries(progress) }), {
    complete() {
      begun = Number.NEGATIVE_INFINITY;
      console.log('备份完成');
    },
  });
}

/** Whatever was cleared or damaged: of each chapter the higher level counts, with all that is unlocked up to it. */
export function restoreProgress() {
  comfort();
  const backup = readBackup();
  for (const chapter of chapters) {
    const { highest, won } = inBackup(backup, chapter);
    if (highest <= inStore(chapter).highest) continue;
    const { key } = kept(chapter).lastLevel;
    addLevels('wonLevels', chapter, won());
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
