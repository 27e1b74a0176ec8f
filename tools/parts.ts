import { existsSync, readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import type { Plugin } from 'vite';

const root = resolve(import.meta.dirname, '..');

/** What has a scene, by the module that lists it: where such scenes lie and what their files say besides. */
const lists: Record<string, { scene: RegExp; says: string }> = {
  levels: { scene: /^src\/levels\/.*\.scene\.ts$/, says: ', texts' },
  screens: { scene: /^src\/hub\/.*\.scene\.ts$/, says: '' },
  prefabs: { scene: /^src\/.*\.prefab\.ts$/, says: '' },
};

/**
 * A level, a screen or a prefab is one name with up to four neighbours: X.ts, X.scene.ts (or X.prefab.ts) and X.svg.
 * This puts them together as one chunk, and lists the chunks by name: `virtual:levels`, `virtual:screens`, `virtual:prefabs`.
 */
export function parts(): Plugin {
  const scenes = () =>
    readdirSync(resolve(root, 'src'), { recursive: true, encoding: 'utf8' })
      .map(file => `src/${file.replaceAll('\\', '/')}`)
      .sort();

  const list = (name: string) => {
    const chunks = scenes()
      .filter(file => lists[name].scene.test(file))
      .map(file => `  ${JSON.stringify(basename(file).split('.')[0])}: () => import('virtual:${name}/${file}'),`);
    return `export const ${name} = {\n${chunks.join('\n')}\n};`;
  };

  const chunk = (listed: string, scene: string) => {
    const beside = scene.replace(/\.\w+\.ts$/, '');
    const name = basename(beside);
    const has = (file: string) => existsSync(resolve(root, file));
    return [
      `export const name = '${name}';`,
      `export { default as scene${lists[listed].says} } from '/${scene}';`,
      has(`${beside}.ts`) ? `export { ${name} as script } from '/${beside}.ts';` : 'export const script = undefined;',
      has(`${beside}.svg`) ? `export { default as pictures } from '/${beside}.svg';` : 'export const pictures = {};',
    ].join('\n');
  };

  return {
    name: 'parts',
    resolveId: id => (/^virtual:(levels|screens|prefabs)/.test(id) ? `\0${id}` : undefined),
    load(id) {
      const [, name, file] = /^\0virtual:(levels|screens|prefabs)(?:\/(.*))?$/.exec(id) ?? [];
      if (name) return file ? chunk(name, file) : list(name);
    },
  };
}
