import { node, type Placing, type Plan } from '../../engine/plan.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, nothing, type Spot } from '../mechanics/acts.ts';
import { Entry } from './Entry.ts';
import { field, key } from './keys.ts';
import pictures from './pads.svg';

export interface Typing {
  /** What the line says while nothing is entered. */
  empty?: string;
  longest?: number;
  /** A wrong entry is wiped away. */
  forgets?: boolean;
}

/** A line that grows key by key. */
export class Keypad extends Entry {
  /** For a key too many. */
  full: Act = nothing;

  constructor(private how: Typing = {}) {
    super();
  }

  clickKey(event: TouchEvent, letter: string) {
    if (!this.asked) return;
    const { empty = '0', longest = 5 } = this.how;
    const before = this.entry === empty ? '' : this.entry;
    if ([...before].length >= longest) this.full(event);
    else this.entry = before + letter;
  }

  clickClear() {
    if (this.asked) this.entry = this.how.empty ?? '0';
  }

  protected missed(spot: Spot) {
    super.missed(spot);
    if (this.how.forgets) this.clickClear();
  }
}

/**
 * `keypad('keypad', { at: [0, -160], keys: '123456789', last: '0', longest: 5 })`: rows of keys, and below them Clear,
 * the last key and OK. With two last keys, as in `{ keys: '12345678', last: '90' }`, it is broad: four in a row.
 */
export const keypad =
  (
    name: string,
    { keys = '123456789', last = '0', ...placing }: Placing & Typing & { keys?: string; last?: string },
  ): Plan =>
  () => {
    const columns = last.length + 2;
    const rows = Math.ceil(keys.length / columns);
    const width = columns * 132 - 12;
    const place = (row: number, column: number): Placing => ({
      at: [(column - (columns - 1) / 2) * 132, (rows / 2 - row) * 108 - 50],
    });
    return node(
      name,
      { size: [width, 108 * (rows + 2)], with: () => [new Keypad(placing)], ...placing },
      field('number', placing.empty ?? '0', width, [0, (rows / 2 + 1) * 108 - 50]),
      ...[...keys].map((letter, index) =>
        key(`key${letter}`, 'clickKey', letter, place(Math.floor(index / columns), index % columns)),
      ),
      key('clear', 'clickClear', '清', place(rows, 0), 'wipe'),
      ...[...last].map((letter, index) => key(`key${letter}`, 'clickKey', letter, place(rows, index + 1))),
      key('ok', 'clickOK', 'OK', place(rows, columns - 1), 'ok'),
    )(pictures);
  };
