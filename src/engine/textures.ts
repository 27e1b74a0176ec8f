import { machine } from './machine.ts';
import type { Picture } from './pictures.ts';
import { Shelf } from './shelf.ts';

/** All pictures by their addresses. A sprite shows its own as soon as it is here. */
export const textures = new Shelf(url => machine.picture(url));

let host = '/';

/** Says under which address the paths of all sheets lie. */
export function keepPicturesAt(address: string) {
  host = address.replace(/\/*$/, '/');
}

export const addressOf = (picture: Picture) => host + picture.path;
