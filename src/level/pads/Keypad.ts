import { AudioManager } from '../../core/AudioManager.ts';
import { methodsOf } from '../../engine/button.ts';
import { node, type Placing, type Plan } from '../../engine/plan.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, nothing, type Spot } from '../mechanics/acts.ts';
import { Entry } from './Entry.ts';
import { field, key } from './keys.ts';
import pictures from './pads.svg';

interface Typing {
  /** What the line says while nothing is entered. */
  empty?: string;
  longest?: number;
  /** A wrong entry is wiped away after so many seconds. */
  forgets?: number;
  /** There is no OK: the last letter is judged at once. */
  hasty?: boolean;
  /** Filled and empty dots tell how much has been entered and how much is due, and nothing else. */
  secret?: boolean;
  /** The last key is taken back, not all of them. */
  takesBack?: boolean;
  /** Marks stand on the line, not under the finger. */
  marksLine?: boolean;
}

const LONGEST = 5;

const { Instance, AudioName } = AudioManager;

/** What the line says about an entry. */
function shown(entry: string, { secret, longest = LONGEST }: Typing) {
  const { length } = [...entry];
  return secret ? '●'.repeat(length) + '○'.repeat(longest - length) : entry;
}

/** What the line holds while nothing is entered. */
const nothingIn = ({ secret, empty = secret ? '' : '0' }: Typing) => empty;

/** A line that grows key by key. */
export class Keypad extends Entry {
  /** For a key too many. */
  full: Act = nothing;
  /** Whenever something else is entered, or nothing any more. */
  changed = () => {};
  private typed?: string;
  /** It only stands there to be read; the next key begins anew. */
  private isDone = false;

  constructor(private how: Typing = {}) {
    super();
  }

  get entry() {
    return this.typed ?? this.empty;
  }
  set entry(text: string) {
    this.typed = text;
    this.isDone = false;
    this.cancel(this.forget);
    this.line.text = shown(text, this.how);
    this.changed();
  }

  /** Fills the line for the player. Whoever would rather write it himself begins anew. */
  propose(text: string) {
    this.entry = text;
    this.isDone = true;
  }

  private get empty() {
    return nothingIn(this.how);
  }

  clickKey(event: TouchEvent, letter: string) {
    if (!this.listens) return;
    const { longest = LONGEST, hasty } = this.how;
    const before = this.isDone || this.entry === this.empty ? [] : [...this.entry];
    if (before.length >= longest) return this.full(event);
    this.sound();
    this.entry = [...before, letter].join('');
    if (hasty && before.length === longest - 1) this.judge(event);
  }

  clickClear() {
    if (!this.listens) return;
    this.sound();
    this.forget();
  }

  clickBack() {
    if (this.listens && this.entry !== this.empty) this.entry = [...this.entry].slice(0, -1).join('') || this.empty;
  }

  protected judge(spot: Spot) {
    super.judge(this.how.marksLine ? this.line.node : spot);
  }

  protected missed(spot: Spot) {
    super.missed(spot);
    this.isDone = true;
    if (this.how.forgets !== undefined) this.after(this.how.forgets, this.forget);
  }

  private forget() {
    this.entry = this.empty;
  }

  /** A lock answers every key with the same low tone, so nobody hears how near the code is. */
  private sound() {
    if (this.how.secret) Instance.playEffectWX(AudioName.lose);
  }
}

const its = methodsOf<Keypad>();

interface Keys extends Placing, Typing {
  keys?: string;
  /** Between Clear and OK. */
  last?: string;
  /** What else stands on the keys, as on those of a phone. */
  letters?: Record<string, string>;
  columns?: number;
}

/** Room for a key. */
const [WIDE, HIGH] = [132, 108];

/**
 * `keypad('keypad', { at: [0, -160], keys: '123456789', last: '0', longest: 5 })`: rows of keys, and below them Clear,
 * the last key and OK. With two last keys, as in `{ keys: '12345678', last: '90' }`, it is broad: four in a row.
 */
export const keypad =
  (name: string, { keys = '123456789', last = '0', columns = last.length + 2, letters = {}, ...how }: Keys): Plan =>
  () => {
    const width = columns * WIDE - 12;
    const rows = Math.ceil(keys.length / columns);
    const place = (row: number, column: number, inRow = columns): Placing => {
      const room = (width + 12) / inRow;
      return { at: [(column - (inRow - 1) / 2) * room, (rows / 2 - row) * HIGH - 50], size: [room - 12, 100] };
    };
    const below = last.length + (how.hasty ? 1 : 2);
    return node(
      name,
      { size: [width, HIGH * (rows + 2)], with: () => [new Keypad(how)], ...how },
      field('number', shown(nothingIn(how), how), width, [0, (rows / 2 + 1) * HIGH - 50]),
      ...[...keys].map((letter, index) =>
        key(
          `key${letter}`,
          its.clickKey,
          letter,
          place(Math.floor(index / columns), index % columns),
          'key',
          letters[letter],
        ),
      ),
      how.takesBack
        ? key('back', its.clickBack, '退格', place(rows, 0, below), 'wipe')
        : key('clear', its.clickClear, '清空', place(rows, 0, below), 'wipe'),
      ...[...last].map((letter, index) => key(`key${letter}`, its.clickKey, letter, place(rows, index + 1, below))),
      ...(how.hasty ? [] : [key('ok', its.clickOK, '确定', place(rows, below - 1, below), 'ok')]),
    )(pictures);
  };
