import { machine } from './machine.ts';
import { Shelf } from './shelf.ts';

/** All pictures by their addresses. A sprite shows its own as soon as it is here. */
export const textures = new Shelf(url => machine.picture(url));
