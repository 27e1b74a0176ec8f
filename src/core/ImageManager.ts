import { later } from '../engine/later.ts';
import type { Texture } from '../engine/machine.ts';
import { Node } from '../engine/node.ts';
import type { Answer } from '../engine/shelf.ts';
import { Sprite } from '../engine/sprite.ts';
import { textures } from '../engine/textures.ts';
import { host } from '../host/host.ts';

/** Seconds after which a load that has not answered is looked after, and how often it is begun anew. */
const PATIENCE = 5;
const RESTARTS = 3;

const watched = new Set<string>();

/** One host loses loads without a word: they are begun anew, and given up in the end. */
function watch(url: string) {
  if (watched.has(url)) return;
  watched.add(url);
  const look = (restarts: number) => {
    if (!textures.isAwaited(url)) return void watched.delete(url);
    if (restarts === RESTARTS) {
      watched.delete(url);
      return textures.giveUp(url, new Error(`Load image ( ${url} ) failed`));
    }
    console.warn('因图片请求过长时间没有回调：强制重新加载：', url);
    textures.fetchAgain(url);
    later(PATIENCE, () => look(restarts + 1));
  };
  later(PATIENCE, () => look(0));
}

function show(url: string, { width, height }: Texture, target: Sprite | Node) {
  const sprite = target instanceof Node ? target.get(Sprite) : target;
  if (!sprite || sprite.node.destroyed) return;
  sprite.picture = url;
  Object.assign(sprite.node, { width, height });
}

const instance = {
  /**
   * Shows a picture that may still have to come, in its own size, and calls back when that is done: at once when
   * it is at hand, and never when it can't be had.
   */
  setNetWorkTexture2D(url: string, target?: Sprite | Node, callback?: Answer<Texture>) {
    if (!url) return;
    const tellsFailures = host.kind === 'oppo';
    textures.ask(url, (error, texture) => {
      if (!texture && !tellsFailures) return;
      try {
        if (texture && target) show(url, texture, target);
        callback?.(error, texture);
      } catch (fault) {
        console.error('error ==>', fault);
      }
    });
    if (tellsFailures && textures.isAwaited(url)) watch(url);
  },

  getNetWorkTexture2D: (url: string) => textures.at(url),

  /** A sprite of its own for a picture that is at hand. */
  newNetWorkSpriteFrame: (url: string) => Object.assign(new Sprite(), { picture: url }),
};

export const ImageManager = { instance };
