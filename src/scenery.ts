import { levels } from 'virtual:levels';
import { prefabs as panels } from 'virtual:prefabs';
import { screens } from 'virtual:screens';
import { fileLevel } from './catalogue/ResUtils.ts';
import { attachScript } from './engine/bind.ts';
import { type Maker, onAwaitedScene, onLostScene, prefabs, scenes } from './engine/scenes.ts';
import type { LevelTexts } from './level/levelScene.ts';
import { TextData } from './level/TextData.ts';
import { excuseDelay, sorry } from './utils/Toast.ts';

type Kind = Omit<Parts, 'script'> & Partial<Parts> & { texts?: LevelTexts };

/** Puts a screen, level or panel together from its files: what stands where, its pictures, what it does. */
const from =
  (...shelves: Shelf<Kind>[]) =>
  async (path: string): Promise<Maker> => {
    const name = path.split('/').pop()!;
    let load: ReturnType<Shelf<Kind>>;
    for (const shelf of shelves) load ??= shelf(name);
    if (!load) throw new Error(`There is no "${name}"`);
    const { scene, script, pictures, texts } = await load();
    if (texts) {
      TextData.set(name, texts);
      fileLevel(name, pictures);
    }
    return () => {
      try {
        const root = scene(pictures);
        if (script) attachScript(root, Object.assign(new script(), { levelName: name, pictures }));
        return root;
      } catch (fault) {
        throw Object.assign(new Error(`${name}: ${(fault as Error).message}`), { cause: fault });
      }
    };
  };

/** Screens first: to look for a level makes the lists of all chapters. While developing, a panel can be opened by itself. */
scenes.fetch = from(screens, levels, ...(import.meta.env.DEV ? [panels] : []));
prefabs.fetch = from(panels);
onLostScene(sorry);
onAwaitedScene(excuseDelay);
