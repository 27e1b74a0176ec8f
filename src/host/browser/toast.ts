import { make } from './layers.ts';

let last: HTMLElement | undefined;

/** One notice at a time; it stands above everything and lets touches through. */
export function showToast(text: string, seconds: number) {
  last?.remove();
  const toast = make('div', { className: 'toast', role: 'status', popover: 'manual' }, text);
  last = toast;
  document.body.append(toast);
  toast.showPopover?.();
  setTimeout(() => toast.remove(), seconds * 1000);
}
