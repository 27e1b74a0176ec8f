import { host } from '../host/host.ts';

/** A short notice that goes away by itself. */
export const Toast = {
  show(text: string, seconds = 2) {
    host.toast(text, seconds);
  },
};

/** For what the player has asked for and can't have just now. */
export function sorry(fault?: Error) {
  console.error('[game]', fault);
  Toast.show('没能打开，请再试一次');
}
