import { ProductConfig } from '../core/ProductConfig.ts';
import { store } from '../engine/store.ts';

const KEY = 'StartNotice.version';

/** Each version greets the player once. */
export const didNoticedVersion = () => store.getItem(KEY) === ProductConfig.WXReleaseVersion;
export const setNoticedVersion = () => store.setItem(KEY, ProductConfig.WXReleaseVersion);
