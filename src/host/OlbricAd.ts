import { host } from './host.ts';

/** The game's door to the ad kit. */
export const OlbricAd = { getInstance: () => host.adKit };
