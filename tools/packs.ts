import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { picturesIn } from '../src/engine/pictures.ts';
import { addressOf, keepPicturesAt } from '../src/engine/textures.ts';
import { shrink } from './press/press.ts';
import { type Entry, sheets, tell } from './press/sheets.ts';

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

async function picturesOfPacks() {
  const all = sheets.all();
  const first = picturesIn(await sheets.table(hub)).map(({ path }) => all.get(path.replace(/\?.*/, ''))!);
  const next = beginnings.map(name => {
    const entry = [...all.values()].find(({ path }) => path.endsWith(`/${name}.png`));
    if (!entry) throw new Error(`There is no picture ${name}`);
    return entry;
  });
  return { first, next };
}

/** Each begins where the one before ends. */
type Slice = [address: string, end: number];

/** One behind the other, and where in the file each of them ends. */
async function pack(pictures: Entry[]) {
  const files = await Promise.all(pictures.map(async picture => shrink(await picture.press())));
  const told = await Promise.all(pictures.map(picture => tell(picture)));
  let end = 0;
  const slices = told.map((picture, index): Slice => [addressOf(picture), (end += files[index].length)]);
  return { source: Buffer.concat(files), slices };
}

/**
 * The built page has the pictures of the first screen in one file, and those that come right after that in another: a
 * browser takes longer to ask for a dozen files than to draw what is in them. A worker decodes them, for when the first
 * come, the game's script keeps the page busy, and when the next come, the first painting does.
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
      for (const [name, pictures] of Object.entries(await picturesOfPacks())) {
        const { source, slices } = await pack(pictures);
        this.emitFile({ type: 'asset', name: `${name}.pictures`, source });
        slicesOf.set(name, slices);
      }
    },
    transformIndexHtml(_, { bundle }) {
      const fileOf = (name: string) => Object.keys(bundle!).find(file => file.endsWith(`${name}.pictures`));
      const packs = [...slicesOf].map(([name, slices]) => [fileOf(name), slices]);
      const children = `
      const packs = ${JSON.stringify(packs)};
      const unpack = async (page, packs) => {
        const isPainted = new Promise(resolve => (onmessage = resolve));
        for (const [file, slices] of packs) {
          const read = cache => fetch(new URL(file, page), { cache })
            .then(answer => answer.blob())
            .then(pack => Promise.all(slices.map(([, end], index) => createImageBitmap(pack.slice(slices[index - 1]?.[1], end)))));
          await read()
            // What the browser has kept may be something else.
            .catch(() => read('reload'))
            .then(bitmaps => postMessage([file, bitmaps], bitmaps))
            // The game asks for what isn't there.
            .catch(() => postMessage([file, []]));
          await isPainted;
        }
        close();
      };
      const script = '(' + unpack + ')(...' + JSON.stringify([location.href, packs]) + ')';
      var unpacker = new Worker(URL.createObjectURL(new Blob([script], { type: 'text/javascript' })));
      var packedPictures = new Map(packs.flatMap(([file, slices]) => {
        const unpacked = new Promise(resolve => {
          unpacker.addEventListener('message', ({ data }) => data[0] === file && resolve(data[1]));
          unpacker.addEventListener('error', () => resolve([]));
        });
        return slices.map(([address], index) => [address, unpacked.then(bitmaps => bitmaps[index])]);
      }));
    `;
      return [{ tag: 'script', children, injectTo: 'head' }];
    },
  };
}
