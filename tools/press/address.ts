import { createHash } from 'node:crypto';

const root = '_old_version_/Cravet/file/';

/** The oldest families lie in one bucket of a month, under names that say nothing. */
const inBucket = /^Level(\d|_vex\d|Other\d|Sorrel1|Sorrel14)?$/;
/** These have a folder for each level, the others one for all. */
const inOwnFolder = /^Level(Pell|Rusk)/;

/** Hero, house and companions are known by their numbers. */
const inHousehold = /^(role|house|wife)$/;

/** Where a picture lies below the image host: a level's beside those of its family, a screen's under the screen's name. */
export function addressOf(sheet: string, entry: string, format: string): string {
  const file = `${entry.replaceAll('.', '/')}.${format}`;
  if (inHousehold.test(sheet)) return `common/GrowSystem/${sheet}/${file}`;
  const [, family, number] = /^(Level.*)_(\d+)$/.exec(sheet) ?? [];
  if (!family) return `${root}new/periphery/quenby-and-g1-42/${sheet}/${file}`;
  if (inBucket.test(family))
    return `${root}1806/${createHash('md5').update(`${sheet}/${file}`).digest('hex')}.${format}`;
  return `${root}new/levels/${family}/${inOwnFolder.test(family) ? `level_${number}/` : `level${number}_`}${file}`;
}
