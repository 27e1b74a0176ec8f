import { existsSync, readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import type { Plugin } from 'vite';
import { builtInOrder } from '../src/core/builtInOrders.ts';
import { chapters } from '../src/core/chapters.ts';

const root = resolve(import.meta.dirname, '..');

/** The lists that the game can import, each with the scenes that stand in it. */
const lists = {
  levels: /^src\/levels\/.+(?=\.scene\.ts$)/,
  screens: /^src\/hub\/.+(?=\.scene\.ts$)/,
  prefabs: /^src\/.+(?=\.prefab\.ts$)/,
};
type List = keyof typeof lists;

/** What the first screen does without, each a chunk of its own as well. */
const late = {
  theRest: '/src/launchTheRest.ts',
  sounds: '/art/sounds/scores.ts',
  extras: '/src/host/browser/extras.ts',
};

const EVERY_CHUNK = 'virtual:every';

/** What everybody sees first comes with the game, all else when it is asked for. */
const first = 'src/hub/StartScene';
/** What appears there right after that is on its way before anybody asks, with all that it imports. */
const next = ['StartSceneGrowSystem', 'StartAnimation'];

/** All that stand in a list but the first screen. */
const placesOf = (list: List) => {
  const files = readdirSync(resolve(root, 'src'), { recursive: true, encoding: 'utf8' });
  const places = files.flatMap(file => lists[list].exec(`src/${file.replaceAll('\\', '/')}`) ?? []);
  return places.filter(place => place !== first).sort();
};

/**
 * A level, a screen or a prefab is one name with up to four neighbours: X.ts, X.scene.ts (or X.prefab.ts) and X.svg.
 * This puts them together as one chunk, and lists all chunks by name.
 */
export function parts(): Plugin {
  let isBuild = false;

  const imported = (list: List) => {
    const imports = placesOf(list).map(place => `${basename(place)}: () => import('virtual:${list}/${place}')`);
    return `{${imports.join(',\n')}}`;
  };
  /** Tells whether the built game has such a chunk. */
  const isThere = (list: List) => {
    const names = placesOf(list).map(place => basename(place));
    if (list !== 'levels') return `name => ${JSON.stringify(names)}.includes(name)`;
    // The chapters name nearly all of them: to list these once more would make the first file larger.
    const inChapters = chapters.flatMap(builtInOrder);
    const missing = inChapters.filter(name => !names.includes(name));
    if (missing.length) throw new Error(`Chapters name levels that aren't there: ${missing.join(', ')}`);
    const others = names.filter(name => !inChapters.includes(name));
    return `name => !!chapterWith(name) || ${JSON.stringify(others)}.includes(name)`;
  };
  const withFirst = `
    import * as first from 'virtual:screens/${first}';
    export const screens = name => (name === '${basename(first)}' ? async () => first : find(name));`;
  const finderOf = (list: List) => {
    if (!isBuild) return `listed(${imported(list)})`;
    // Nobody asks for a panel that isn't there, as one looks for a name among the screens and then among the levels.
    return list === 'prefabs' ? 'chunk' : `chunks(${isThere(list)})`;
  };
  const listOf = (list: List) => `
    import { chunk, chunks, listed } from '/src/files.ts';
    import { chapterWith } from '/src/core/builtInOrders.ts';
    const find = ${finderOf(list)};
    ${list === 'screens' ? withFirst : `export const ${list} = find;`}`;

  const lateOnes = () => {
    const asked = Object.entries(late).map(([name, file]) => {
      const load = isBuild ? `chunk('${basename(file, '.ts')}')` : `() => import('${file}')`;
      return `export const ${name} = ${load};`;
    });
    return `import { chunk } from '/src/files.ts'; ${asked.join('\n')}`;
  };

  const chunkOf = (list: List, place: string) => {
    const name = basename(place);
    const has = (ending: string) => existsSync(resolve(root, `${place}.${ending}`));
    const scene = `/${place}.${list === 'prefabs' ? 'prefab' : 'scene'}.ts`;
    return `
      export { default as scene${list === 'levels' ? ', texts' : ''} } from '${scene}';
      ${has('ts') ? `export { ${name} as script } from '/${place}.ts'` : 'export const script = undefined'};
      ${has('svg') ? `export { default as pictures } from '/${place}.svg'` : 'export const pictures = {}'};`;
  };

  return {
    name: 'parts',
    configResolved({ command }) {
      isBuild = command === 'build';
    },
    transformIndexHtml(_, { bundle }) {
      if (!bundle) return;
      const chunks = Object.values(bundle).filter(file => file.type === 'chunk');
      const soon = new Set(
        chunks.filter(({ name }) => next.includes(name)).flatMap(({ fileName, imports }) => [fileName, ...imports]),
      );
      for (const { isEntry, fileName } of chunks) if (isEntry) soon.delete(fileName);
      return [...soon].map(file => ({
        tag: 'link',
        attrs: { rel: 'modulepreload', href: file, fetchpriority: 'low' },
        injectTo: 'body',
      }));
    },
    /** Nobody in the built game imports the chunks by themselves, so that each is to be made is said here. */
    buildStart() {
      if (isBuild) this.emitFile({ type: 'chunk', id: EVERY_CHUNK, name: 'every', preserveSignature: 'strict' });
    },
    generateBundle(_, bundle) {
      for (const [file, chunk] of Object.entries(bundle)) if (chunk.name === 'every') delete bundle[file];
    },
    resolveId: id => (/^virtual:(levels|screens|prefabs|late|every)/.test(id) ? `\0${id}` : undefined),
    load(id) {
      if (id === `\0${EVERY_CHUNK}`)
        return [
          ...Object.entries(late).map(([name, file]) => `export const ${name} = () => import('${file}');`),
          ...(Object.keys(lists) as List[]).map(list => `export const ${list} = ${imported(list)};`),
        ].join('\n');
      if (id === '\0virtual:late') return lateOnes();
      const [, list, place] = /^\0virtual:(levels|screens|prefabs)(?:\/(.*))?$/.exec(id) ?? [];
      if (list) return place ? chunkOf(list as List, place) : listOf(list as List);
    },

    /** A file that comes or goes may change what stands together. */
    hotUpdate({ type, file, modules }) {
      if (type === 'update' || !file.startsWith(resolve(root, 'src'))) return;
      const ours = [...this.environment.moduleGraph.idToModuleMap.values()].filter(({ id }) =>
        id?.startsWith('\0virtual:'),
      );
      return [...modules, ...ours];
    },
  };
}
