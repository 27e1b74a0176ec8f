/** The keys that are down, by their place on the keyboard: an input method in between changes nothing. */
const held = new Set<string>();

export const isHeld = (...codes: string[]) => codes.some(code => held.has(code));

const isTyping = ({ target }: Event) => target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

export function listenToKeys() {
  addEventListener('keydown', event => {
    if (!isTyping(event)) held.add(event.code);
  });
  addEventListener('keyup', event => held.delete(event.code));
  addEventListener('blur', () => held.clear());
}
