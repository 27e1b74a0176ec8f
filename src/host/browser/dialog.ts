import type { Dialog } from '../host.ts';
import { make, openLayer } from './layers.ts';

export async function openDialog({ title, content, confirm = '确定', cancel }: Dialog) {
  const words = [...(title ? [make('h2', {}, title)] : []), make('p', {}, content)];
  const choices = { ...(cancel !== undefined && { '': cancel }), confirm };
  const choice = await openLayer('', words, choices).answer;
  return { confirm: choice === 'confirm' || cancel === undefined };
}
