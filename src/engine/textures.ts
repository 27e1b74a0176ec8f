import { sizeOf } from './geometry.ts';
import { machine, type Texture } from './machine.ts';
import { type Overflow, type Picture, picturesIn, type Sheet } from './pictures.ts';
import { Shelf } from './shelf.ts';
import { tryAgain } from './tryAgain.ts';

const TRIES = 3;
/** Seconds between two tries. */
const PAUSE = 0.1;

const lost = new Set<string>();

/** The address tells how much of the picture lies around its frame. */
function framed(texture: Texture, address: string): Texture {
  const [, told] = address.split('#');
  if (!told) return texture;
  const overflow = told.split(',').map(Number) as Overflow;
  const [left, top, right, bottom] = overflow;
  const [width, height] = [texture.width / (left + 1 + right), texture.height / (top + 1 + bottom)];
  return { ...texture, width, height, overflow };
}

async function fetchPatiently(address: string, attempt = 1): Promise<Texture> {
  try {
    const texture = await machine.picture(address, attempt > 1);
    lost.delete(address);
    return framed(texture, address);
  } catch (error) {
    if (attempt === TRIES) {
      if (!lost.has(address)) lookFor(address);
      lost.add(address);
      console.warn('因图片请求连续多次失败，不再继续:', address, error);
      throw error;
    }
    await new Promise(resolve => setTimeout(resolve, PAUSE * 1000));
    return fetchPatiently(address, attempt + 1);
  }
}

/** Whoever sees a placeholder sees the picture itself as soon as it can be had. */
function lookFor(address: string, pause?: number) {
  tryAgain(next => textures.ask(address, fault => fault && lookFor(address, next)), pause);
}

/** All pictures by their addresses, each asked for three times before it counts as failed. */
export const textures = new Shelf(fetchPatiently);

/** Design pixels: what any screen needs with its panels, or two or three levels. A phone has no room for more. */
const ROOM = 3_500_000;

/** Drops what has not been asked for in a long time. */
export function dropOldPictures() {
  for (const texture of textures.makeRoom(ROOM, sizeOf)) texture.drop?.();
}

/** It can't be had just now, and a placeholder stands in for it. */
export const isLost = (address: string) => lost.has(address);
/** Nobody has to wait for it any more. */
export const isSettled = (address: string) => textures.at(address) !== undefined || isLost(address);

let host = '/';

/** Says under which address the paths of all sheets lie. */
export function keepPicturesAt(address: string) {
  host = address.replace(/\/*$/, '/');
}

export const addressOf = ({ path, overflow }: Pick<Picture, 'path' | 'overflow'>) =>
  host + path + (overflow ? `#${overflow}` : '');

/** Has all of the sheet at hand before it is to be seen. */
export function fetchPictures(sheet: Sheet) {
  for (const picture of picturesIn(sheet)) textures.ask(addressOf(picture));
}
