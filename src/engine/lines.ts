import { LETTER, lettersOf } from './letters.ts';
import { machine } from './machine.ts';

/** The game's one typeface: round and friendly where the device has such a face, always with Chinese letters. */
const FACES =
  '"PingFang SC", "HarmonyOS Sans SC", "MiSans", "Microsoft YaHei", "Noto Sans CJK SC", "Noto Sans SC", "WenQuanYi Micro Hei", sans-serif';

export const fontOf = (size: number, bold: boolean) => `${bold ? 'bold ' : ''}${size}px ${FACES}`;

/** Words in one size and colour. */
export interface Run {
  text: string;
  size: number;
  bold: boolean;
  /** Without one, the node's. */
  color?: string;
}

interface Piece extends Run {
  /** From the beginning of its line. */
  x: number;
  width: number;
}

export interface Line {
  pieces: Piece[];
  width: number;
}

/** What a line may not be broken within: a word, or one Chinese letter with the marks that cling to it. */
const UNIT = new RegExp(
  String.raw`\n|[（「“《【]*(?:(?:(?=[!-~\u00a0-\u024f])${LETTER})+|${LETTER})[，。！？、；：”）」》】…]*[ ]*`,
  'gu',
);

const blank = (): Line => ({ pieces: [], width: 0 });

function append(line: Line, run: Run, text: string, width: number) {
  const last = line.pieces.slice(-1)[0];
  const goesOn = last && last.size === run.size && last.color === run.color;
  if (goesOn) {
    last.text += text;
    last.width += width;
  } else line.pieces.push({ ...run, text, x: line.width, width });
  line.width += width;
}

/** Where one takes breath in reading on. */
const PAUSE = /[，。！？；：…]+[”）」》】]*(?=[^，。！？；：…”）」》】\n])/gu;

/**
 * Sets the runs in lines no longer than `room`. Two lines part where the sentence pauses, if they can, and no last letter
 * stands alone: the lines above it give some of theirs.
 */
export function setLines(runs: Run[], room: number): Line[] {
  const lines = breakLines(runs, room);
  const letter = runs.slice(-1)[0].size;
  const isWhole = (line: Line) => line.width > 2.5 * letter;
  const parted =
    lines.length === 2 && runs.length === 1 && partedAtPause(runs[0], room).find(two => two.every(isWhole));
  if (parted) return parted;
  if (lines.length < 2 || isWhole(lines.slice(-1)[0])) return lines;
  const width = lines.reduce((sum, line) => sum + line.width, 0);
  // What can't be parted, such as a quoted letter, may take more than an even share.
  for (let share = width / lines.length + letter; ; share += letter) {
    const even = breakLines(runs, Math.min(room, share));
    if (even.length === lines.length) return even;
  }
}

/** All ways to make two lines of it with a pause between them, the most even one first. */
function partedAtPause(run: Run, room: number) {
  const longest = (lines: Line[]) => Math.max(...lines.map(line => line.width));
  return [...run.text.matchAll(PAUSE)]
    .map(({ index, 0: mark }) => index + mark.length)
    .map(end => breakLines([{ ...run, text: `${run.text.slice(0, end)}\n${run.text.slice(end)}` }], room))
    .filter(lines => lines.length === 2)
    .sort((a, b) => longest(a) - longest(b));
}

/** One run after the other, and as much on each line as there is room for. */
function breakLines(runs: Run[], room: number): Line[] {
  const lines = [blank()];
  for (const run of runs) {
    const widthOf = (text: string) => machine.textWidth(text, fontOf(run.size, run.bold));
    const put = (text: string, width: number) => {
      const line = lines.slice(-1)[0];
      if (line.width && line.width + width > room) lines.push(blank());
      append(lines.slice(-1)[0], run, text, width);
    };
    for (const [unit] of run.text.matchAll(UNIT)) {
      if (unit === '\n') {
        lines.push(blank());
        continue;
      }
      const width = widthOf(unit);
      if (width <= room) put(unit, width);
      else for (const letter of lettersOf(unit)) put(letter, widthOf(letter));
    }
  }
  return lines;
}
