import type { Dialog } from '../host.ts';
import { type Choices, make, openLayer } from './layers.ts';

export function openDialog({ title, content, confirm = '确定', cancel }: Dialog, done: (confirmed: boolean) => void) {
  const choices: Choices = cancel === undefined ? { confirm } : { '': cancel, confirm };
  const inside = [make('p', {}, content)];
  openLayer('', title ? [make('h2', {}, title), ...inside] : inside, choices, choice =>
    done(choice === 'confirm' || cancel === undefined),
  );
}
