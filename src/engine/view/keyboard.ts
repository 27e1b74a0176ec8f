import { arrive } from '../arrivals.ts';
import { fontOf } from '../lines.ts';
import type { Machine } from '../machine.ts';
import type { Screen } from './screen.ts';

/** Lays the browser's own input line over the game's, so that every input method works. */
export function keyboard(screen: Screen): Machine['write'] {
  const { canvas } = screen;
  // Browsers make up a mouse press after a tap: it would take the keyboard away that the tap has just opened.
  canvas.addEventListener('mousedown', event => event.preventDefault());

  return line => {
    const input = Object.assign(document.createElement('input'), { value: line.text, enterKeyHint: 'done' });

    function place() {
      const { x, y, width, height } = line.node.worldBox;
      const corner = screen.placeOf({ x, y: y + height });
      const size = line.fontSize * screen.scale;
      Object.assign(input.style, {
        left: `${corner.x}px`,
        top: `${corner.y}px`,
        width: `${width * screen.scale}px`,
        height: `${height * screen.scale}px`,
        font: fontOf(size, line.bold),
        textAlign: line.align,
        color: line.color,
      });
      // A system that enlarges the letters of pages leaves painted ones as they are.
      input.style.fontSize = `${size ** 2 / Number.parseFloat(getComputedStyle(input).fontSize)}px`;
    }

    /** Half-written letters of an input method are none yet. */
    const tell = (event: Event) => {
      if ((event as InputEvent).isComposing) return;
      arrive(() => {
        line.typed(input.value);
        if (input.value !== line.text) input.value = line.text;
      });
    };
    input.addEventListener('input', tell);
    input.addEventListener('compositionend', tell);
    // The code tells the return key from the one that only ends a word of an input method.
    input.addEventListener('keydown', ({ keyCode }) => {
      if (keyCode === 13) arrive(() => line.returned());
    });

    const taken = new AbortController();
    const { signal } = taken;
    input.addEventListener('blur', () => arrive(() => line.left()), { signal });
    canvas.addEventListener('pointerdown', () => input.blur(), { signal });
    canvas.addEventListener('painted', place, { signal });

    canvas.after(input);
    place();
    input.focus();
    // Whoever comes back to a line wants to write something else.
    input.select();
    return () => {
      taken.abort();
      input.remove();
    };
  };
}
