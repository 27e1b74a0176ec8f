import { lettersOf } from './letters.ts';
import type { Node } from './node.ts';
import type { Overflow } from './pictures.ts';

/** A picture that has arrived, with its size in design pixels. */
export interface Texture {
  width: number;
  height: number;
  /** What it has around its frame, whose size is told above. */
  overflow?: Overflow;
  /** What the painter draws; tests have none. */
  bitmap?: unknown;
  /** Gives its memory back at once: nobody draws it any more. */
  drop?(): void;
}

/** A sound that has arrived, in the machine's own form. */
export type Sound = object;

export interface Speaker {
  /** `pitch` is how many times as high, and as fast, as it was made. */
  play(sound: Sound, volume: number, looped: boolean, pitch?: number): void;
  pause(): void;
  resume(): void;
  stop(): void;
  isPlaying(): boolean;
}

/** A line that the player's own keyboard writes into. */
export interface WritingLine {
  readonly node: Node;
  readonly text: string;
  readonly fontSize: number;
  readonly bold: boolean;
  readonly color: string;
  readonly align: 'left' | 'center' | 'right';
  /** All that stands there now; the line may shorten it. */
  typed(text: string): void;
  returned(): void;
  left(): void;
}

/** What the engine can't do by itself. */
export interface Machine {
  /** `anew` asks for it past whatever has been kept under its address. */
  picture(url: string, anew?: boolean): Promise<Texture>;
  sound(path: string): Promise<Sound>;
  readonly effects: Speaker;
  readonly music: Speaker;
  /** In pixels; the font as CSS writes it. */
  textWidth(text: string, font: string): number;
  /** Gives the line the keyboard, and shows it in its place; gives what takes the keyboard away. */
  write(line: WritingLine): () => void;
  /** Whether the player has asked for less motion on the screen. */
  readonly isCalm: boolean;
  /** Whether motion readings are wanted: ten a second, through `feedMotion`. */
  senseMotion(on: boolean): void;
}

const nothing = () => {};
const silence: Speaker = { play: nothing, pause: nothing, resume: nothing, stop: nothing, isPlaying: () => false };

const isWide = (letter: string) => letter > '\u2e7f';

/** Without a screen every picture is there, sounds are silent and letters have plain widths. */
export const quietMachine: Machine = {
  picture: async () => ({ width: 100, height: 100 }),
  sound: async () => ({}),
  effects: silence,
  music: silence,
  textWidth(text, font) {
    const size = Number(/(\d+(\.\d+)?)px/.exec(font)?.[1] ?? 40);
    return lettersOf(text).reduce((width, letter) => width + (isWide(letter) ? size : size * 0.55), 0);
  },
  write: () => nothing,
  isCalm: false,
  senseMotion: nothing,
};

export let machine = quietMachine;

/** The view lends the browser's. */
export function runOn(newMachine: Machine) {
  machine = newMachine;
}
