import { existsSync, readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import type { Plugin } from 'vite';

const root = resolve(import.meta.dirname, '..');

/** The lists that the game can import, each with the scenes that stand in it. */
const lists = {
  levels: /^src\/levels\/.+(?=\.scene\.ts$)/,
  screens: /^src\/hub\/.+(?=\.scene\.ts$)/,
  prefabs: /^src\/.+(?=\.prefab\.ts$)/,
};
type List = keyof typeof lists;

/** What everybody sees first comes with the game, all else when it is asked for. */
const first = 'src/hub/StartScene';

/**
 * A level, a screen or a prefab is one name with up to four neighbours: X.ts, X.scene.ts (or X.prefab.ts) and X.svg.
 * This puts them together as one chunk, and lists all chunks by name.
 */
export function parts(): Plugin {
  const listOf = (list: List) => {
    const files = readdirSync(resolve(root, 'src'), { recursive: true, encoding: 'utf8' });
    const places = files.flatMap(file => lists[list].exec(`src/${file.replaceAll('\\', '/')}`) ?? []).sort();
    const load = (place: string) =>
      place === first ? 'async () => first' : `() => import('virtual:${list}/${place}')`;
    return `
      ${list === 'screens' ? `import * as first from 'virtual:screens/${first}';` : ''}
      export const ${list} = {${places.map(place => `${basename(place)}: ${load(place)}`).join(',\n')}};`;
  };

  const chunkOf = (list: List, place: string) => {
    const name = basename(place);
    const has = (ending: string) => existsSync(resolve(root, `${place}.${ending}`));
    const scene = `/${place}.${list === 'prefabs' ? 'prefab' : 'scene'}.ts`;
    return `
      export const name = '${name}';
      export { default as scene${list === 'levels' ? ', texts' : ''} } from '${scene}';
      ${has('ts') ? `export { ${name} as script } from '/${place}.ts'` : 'export const script = undefined'};
      ${has('svg') ? `export { default as pictures } from '/${place}.svg'` : 'export const pictures = {}'};`;
  };

  return {
    name: 'parts',
    resolveId: id => (/^virtual:(levels|screens|prefabs)/.test(id) ? `\0${id}` : undefined),
    load(id) {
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
