import { host } from '../host/host.ts';

/** A short notice that goes away by itself. */
export const Toast = {
  show(text: string, seconds = 2) {
    host.toast(text, seconds);
  },
};
