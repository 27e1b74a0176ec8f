import { standStill } from '../../engine/frame.ts';

export function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  settings: object = {},
  ...inside: (Node | string)[]
) {
  const element = Object.assign(document.createElement(tag), settings);
  element.append(...inside);
  return element;
}

/** What a button says, by the answer that it gives; the answer '' is the way out, as is the Escape key. */
export type Choices = Record<string, string>;

/** A card over the resting game. Its answer comes when it has been closed: `layer.close` with an answer does that too. */
export function openLayer(kind: string, inside: (Node | string)[], choices: Choices) {
  const buttons = Object.entries(choices).map(([value, label]) =>
    make('button', { value, autofocus: value !== '' }, label),
  );
  const form = make('form', { method: 'dialog' }, ...buttons);
  const layer = make('dialog', { className: `layer ${kind}` }, ...inside, form);
  layer.addEventListener('keydown', event => event.stopPropagation());
  const goOn = standStill();
  const answer = new Promise<string>(resolve =>
    layer.addEventListener('close', () => {
      layer.remove();
      goOn();
      resolve(layer.returnValue);
    }),
  );
  document.body.append(layer);
  layer.showModal();
  return { layer, answer };
}
