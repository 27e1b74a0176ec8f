/**
 * For answers of which only one counts: of all callbacks that it is given, whichever is called first is heard, once.
 * `const first = race(); later(8, first(fail)); ask(first(succeed));`
 */
export function race() {
  let isOpen = true;
  return <Answer extends unknown[]>(callback: (...answer: Answer) => void) =>
    (...answer: Answer) => {
      if (!isOpen) return;
      isOpen = false;
      callback(...answer);
    };
}
