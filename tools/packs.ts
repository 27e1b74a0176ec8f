import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { picturesIn } from '../src/engine/pictures.ts';
import { addressOf, keepPicturesAt } from '../src/engine/textures.ts';
import { PATIENCE } from '../src/engine/view/pictures.ts';
import { type Entry, sheets } from './press/sheets.ts';

const hub = resolve(import.meta.dirname, '../src/hub/StartScene.svg');

/** What a new player finds at home, and everybody some of it. The game's test in a browser tells when one is missing. */
const beginnings = [
  'StartSceneGrowSystem/plate',
  'StartSceneGrowSystem/hand',
  'StartSceneGrowSystem/wifeLayerOther/showBtn_V2',
  'StartAnimation/stone/0',
  'StartAnimation/light',
  'StartAnimation/star',
  'pieces/pill/green',
  'role/head_1',
  'role/foot_1',
  'role/mouth_0',
  'house/house_1',
];

function picturesOfPacks() {
  const all = sheets.all();
  const first = picturesIn(sheets.table(hub)).map(({ path }) => all.get(path)!);
  const next = beginnings.map(name => {
    const entry = [...all.values()].find(({ path }) => path.endsWith(`/${name}.png`));
    if (!entry) throw new Error(`There is no picture ${name}`);
    return entry;
  });
  return { first, next };
}

type Slice = [address: string, start: number, end: number];

/** One behind the other, and where in the file each of them lies. */
async function pack(pictures: Entry[]) {
  const files = await Promise.all(pictures.map(picture => picture.press()));
  let end = 0;
  const slices = pictures.map((picture, index): Slice => [addressOf(picture), end, (end += files[index].length)]);
  return { source: Buffer.concat(files), slices };
}

/**
 * The built page has the pictures of the first screen in one file, and those that come right after that in another: a
 * browser takes longer to ask for a dozen files than to draw what is in them.
 */
export function packs(): Plugin {
  const slicesOf = new Map<string, Slice[]>();

  return {
    name: 'packs',
    apply: 'build',
    configResolved({ env }) {
      keepPicturesAt(env.VITE_IMAGE_HOST ?? './');
    },
    async buildStart() {
      for (const [name, pictures] of Object.entries(picturesOfPacks())) {
        const { source, slices } = await pack(pictures);
        this.emitFile({ type: 'asset', name: `${name}.pictures`, source });
        slicesOf.set(name, slices);
      }
    },
    /** The first are fetched and decoded while the game's script is still on its way; the game asks for the next. */
    transformIndexHtml(_, { bundle }) {
      const unpack = (name: string) => {
        const file = Object.keys(bundle!).find(file => file.endsWith(`${name}.pictures`));
        return `unpack(${JSON.stringify(file)}, ${JSON.stringify(slicesOf.get(name))})`;
      };
      const children = `
      const unpack = (name, slices) => {
        const asking = new AbortController();
        setTimeout(() => asking.abort(), ${PATIENCE * 1000});
        const file = fetch(name, { signal: asking.signal }).then(answer => answer.blob());
        return slices.map(([address, start, end]) => {
          const picture = file.then(file => createImageBitmap(file.slice(start, end)));
          // The game hears of a failure when it takes the picture.
          picture.catch(() => {});
          return [address, picture];
        });
      };
      var firstPictures = new Map(${unpack('first')});
      var nextPictures = () => ${unpack('next')};
    `;
      return [{ tag: 'script', children, injectTo: 'head' }];
    },
  };
}
