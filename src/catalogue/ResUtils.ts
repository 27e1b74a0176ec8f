import { ProductConfig } from '../core/ProductConfig.ts';
import { isPicture, type Sheet } from '../engine/pictures.ts';
import shared from './commentImage.svg';
import screens from './screens.svg';

/** Addresses by name, some of them in groups or lists. */
type Table = Record<string, any>;

function tableOf(sheet: Sheet): Table {
  const addresses = Object.entries(sheet).map(([name, entry]) => [
    name,
    isPicture(entry) ? ProductConfig.ResDomainName + entry.path : tableOf(entry),
  ]);
  const table = Object.fromEntries(addresses);
  return '0' in table ? Object.values(table) : table;
}

const none = { bg: null, fg: null, title: null };

/** Here the screens keep what their scenes already show. */
const kept: Record<string, Table> = {
  startImage: { bt: null, fg: null },
  levelImage: { comesoon: null },
  levelImageV2: { foreground: null, rangeSelector: none, particularSelector: none },
  levelOrderImageV2: { foreground: null, levelOrderSelector: none, levelSelector: none },
  levelTipsImage: { closeBtn: null },
  levelTipsCardImage: { closeBtn: null },
  levelLoseImage: { replayBtn: null },
  levelWinImage: { nextBtn: null },
};

/** Where every picture lies: a table for each screen, and for each level as soon as its pictures are known. */
export const ResUtils: Record<string, Table> = { commentImage: tableOf(shared) };
for (const [key, table] of Object.entries(tableOf(screens))) ResUtils[key] = { ...table, ...kept[key] };

/** A level's key is its name with a small first letter, but some families keep the capital. */
export const keyOf = (level: string) =>
  /^LevelPell[5-8]_|^LevelOther2_/.test(level) ? level : level[0].toLowerCase() + level.slice(1);

export function fileLevel(level: string, pictures: Sheet) {
  ResUtils[keyOf(level)] = tableOf(pictures);
}
