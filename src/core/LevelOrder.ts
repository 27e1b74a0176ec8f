import { levels } from 'virtual:levels';
import { comingScene, sceneName } from '../engine/scenes.ts';
import { store } from '../engine/store.ts';
import { builtInOrder } from './builtInOrders.ts';
import { type Chapter, eachChapter, levelCountOf } from './chapters.ts';
import { asRecord, parsed } from './forms.ts';
import { storedTexts } from './storedTexts.ts';

type Places = Map<number, string | undefined>;

const isPlaying = () => [sceneName(), comingScene()].some(scene => levels(scene));

/**
 * Which level plays at which number of a chapter. The order that comes with the game gives way to one
 * from the network, and that one is stored for the next launches.
 */
export class LevelOrder {
  /** Made when first asked for: most launches never come to most chapters. */
  private made?: Places;
  /** Another one was stored during this launch. A level that is open or on its way keeps its number until the player has left it. */
  private isOutdated = false;
  private replaceable = true;
  private readonly key: string;
  /** How log lines name the chapter. */
  private readonly sign: string;

  constructor(private readonly chapter: Chapter) {
    this.key = `LevelOrderMap${chapter === 1 ? '' : chapter}`;
    this.sign = chapter === 1 ? '' : `(${chapter})`;
  }

  /** A launch begins with the stored order, if it suits this build. */
  begin() {
    this.replaceable = true;
    this.isOutdated = false;
    this.made = undefined;
  }

  private get levels() {
    if (this.isOutdated && !isPlaying()) {
      this.isOutdated = false;
      this.made = undefined;
    }
    this.made ??= this.recall();
    return this.made;
  }

  /** The stored order, or the game's own. */
  private recall(): Places {
    const own = builtInOrder(this.chapter);
    if (own.length < levelCountOf(this.chapter)) console.error(`默认关卡排序有误${this.sign}`);
    const text = store.getItem(this.key);
    if (text) {
      console.log(`读到本地关卡排序${this.sign}为：${text}`);
      const stored = parsed(text);
      if (this.isWhole(stored)) return this.places(stored);
      console.warn(`因本地关卡排序有误（如是本次升级增加关卡引起，请忽略警告），将使用默认排序${this.sign}`);
    }
    return new Map(own.map((name, index) => [index + 1, name]));
  }

  getLevelClassFileByLevel(level: number | string) {
    return this.levels.get(Number(level));
  }

  /** The key of the level's texts is its name. */
  getLevelTextKeyByLevel(level: number | string) {
    return this.getLevelClassFileByLevel(level);
  }

  /** The first number at which the level plays, −1 when it doesn't. */
  getLevelByLevelClassFile(name: string) {
    for (const [level, each] of this.levels) if (each === name) return level;
    console.warn(`没有找到场景${name}的关卡排序序号${this.sign}`);
    return -1;
  }

  setMap(map: unknown) {
    console.log(`将准备重置最新关卡排序${this.sign}为：`, map);
    if (!this.isWhole(map)) return console.error(`关卡排序${this.sign}有误，拒绝更新排序`);
    this.replace(() => storedTexts.setItem(this.key, JSON.stringify(map)));
    if (this.replaceable) console.info(`重置最新关卡排序${this.sign}，本次实时生效`);
    else console.error(`重置最新关卡排序${this.sign}，但要重启后生效`);
  }

  /** The network has no order of its own any more: the one that comes with the game plays again. */
  withdrawMap() {
    if (store.getItem(this.key) !== null) this.replace(() => store.removeItem(this.key));
  }

  private replace(write: () => void) {
    // What is stored from now on is not what has been played until now.
    this.made ??= this.recall();
    write();
    if (this.replaceable) this.isOutdated = true;
  }

  /** The player has seen the order: from now on a new one waits for the next launch. */
  disableSetMapRealTime() {
    this.replaceable = false;
    console.warn(`已关闭重置最新关卡排序的实时性${this.sign}，会记录最新排序但要重启后生效`);
  }

  private isWhole(map: unknown): map is Record<string, unknown> {
    const levels = asRecord(map);
    if (!levels) return false;
    for (let level = 1; level <= levelCountOf(this.chapter); level++)
      if (levels[level] === undefined || levels[level] === null) {
        console.error(`检测关卡排序有错误${this.sign}：没有找到　${level}关`);
        return false;
      }
    return true;
  }

  /** A number whose level doesn't exist, or plays before it already, gets one that the order has left out. */
  private places(map: Record<string, unknown>): Places {
    const places = Object.entries(map).filter(([level]) => /^[1-9]\d*$/.test(level));
    // What a chapter has beyond its end is never played, and takes nothing away.
    const named = new Set(places.slice(0, levelCountOf(this.chapter)).map(([, name]) => name));
    const leftOut = builtInOrder(this.chapter).filter(name => !named.has(name));
    const playing = new Set<unknown>();
    const isNew = (name: unknown): name is string =>
      typeof name === 'string' && !!levels(name) && !playing.has(name) && !!playing.add(name);
    return new Map(places.map(([level, name]) => [Number(level), isNew(name) ? name : leftOut.shift()]));
  }
}

/** `LevelOrder`, `LevelOrder2` … */
export const LevelOrders = eachChapter(chapter => ({ LevelOrder: new LevelOrder(chapter) }));
