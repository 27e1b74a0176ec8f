import { make } from './layers.ts';

let last: HTMLElement | undefined;

/** One notice at a time; it stands above everything and lets touches through. */
export function showToast(text: string, seconds: number) {
  last?.remove();
  const toast = make('div', { className: 'toast', role: 'status' }, text);
  last = toast;
  document.body.append(toast);
  setTimeout(() => toast.remove(), seconds * 1000);
}
