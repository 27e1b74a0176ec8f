import { overTheGame } from '../../engine/frame.ts';

/** Older browsers know some settings only as attributes. */
export function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  settings: Record<string, unknown> = {},
  ...inside: (Node | string)[]
) {
  const element = document.createElement(tag);
  for (const [name, value] of Object.entries(settings))
    if (name in element) Object.assign(element, { [name]: value });
    else element.setAttribute(name, String(value));
  element.append(...inside);
  return element;
}

/** What a button says, by the answer that it gives; the answer '' is the way out, as is the Escape key. */
type Choices = Record<string, string>;

/** A card over the resting game. Its answer comes when it has been closed: `close` with an answer does that too. */
export function openLayer(kind: string, inside: (Node | string)[], choices: Choices) {
  const buttons = Object.entries(choices).map(([value, label]) =>
    make('button', { value, onclick: () => close(value) }, label),
  );
  const layer = make(
    'div',
    { className: `layer ${kind}`, role: 'dialog', 'aria-modal': true },
    ...inside,
    make('div', { className: 'choices' }, ...buttons),
  );
  const shade = make('div', { className: 'shade' }, layer);
  shade.addEventListener('keydown', event => {
    // Only who uses the keyboard needs to see which button has it.
    layer.classList.add('keys');
    // The Escape key leads back from anywhere; the game needs none of the others.
    if (event.key !== 'Escape') event.stopPropagation();
  });

  let close = (_answer: string) => {};
  const answer = new Promise<string>(tell => {
    close = choice => {
      shade.remove();
      tell(choice);
    };
  });
  document.body.append(shade);
  (buttons.find(({ value }) => value) ?? buttons[0]).focus();
  return { layer, answer: overTheGame(answer, () => close('')), close };
}
