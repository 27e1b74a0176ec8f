import { bass, bell, bubble, flute, marimba, pad, perform, type Score, softFlute, wood } from './instruments.ts';

/** A bar of eight notes. */
const REST = '. . . . . . . . ';

/** Sixteen unhurried bars: what lies under the tune, from the lowest note up. */
const tuneChords = `
  C3 E4 G4 B4, A2 E4 G4 C5, F2 E4 A4 C5, G2 D4 G4 B4, C3 E4 G4 B4, E2 D4 G4 B4, F2 C4 E4 A4, C3 C4 E4 G4,
  A2 C4 E4 G4, F2 C4 E4 A4, C3 C4 E4 G4, G2 B3 D4 G4, F2 C4 E4 A4, E2 B3 D4 G4, D3 C4 F4 A4, G2 C4 D4 F4`;

/** It leaves room to think, and comes home half way. */
const tune = `
  E5 . . G5 . . . .   . . E5 . D5 . C5 .   A4 . . C5 . . . .   D5 . . . . . . .
  E5 . . G5 . . A5 .  G5 . . . E5 . . .    A5 . . G5 . E5 D5 . C5 . . . . . . .
  C5 . E5 . . . A5 .  . . G5 . E5 . . .    E5 . . D5 . . C5 .  D5 . . . . . . .
  A4 . C5 . . . F5 .  E5 . . . B4 . . .    . . D5 . F5 . E5 .  D5 . . . . . . .`;

/** Sixteen others set out from the minor, and come back step by step from as high as the song gets. */
const songChords = `
  A2 E4 G4 C5, E2 D4 G4 B4, F2 E4 A4 C5, G2 D4 G4 B4, A2 E4 G4 C5, D3 F#4 A4 C5, G2 D4 G4 B4, E2 D4 G#4 B4,
  F2 C4 E4 A4, G2 D4 F4 B4, E2 D4 G4 B4, A2 C4 E4 G4, D3 C4 F4 A4, F2 C4 D4 G#4, C3 C4 E4 G4, G2 C4 D4 F4`;

const song = `
  . . A4 C5 E5 . . .  D5 . . . B4 . . .    . . C5 E5 A5 . G5 . D5 . . . . . . .
  . . A4 C5 E5 . G5 . F#5 . . . D5 . . .   . . B4 D5 G5 . . .  G#5 . . . . . . .
  A5 . . . C6 . A5 .  B5 . . G5 . . . .    G5 . . . B5 . G5 .  A5 . . E5 . . . .
  F5 . . . A5 . F5 .  G#5 . . F5 . . . .   E5 . . . G5 . E5 .  D5 . . . . . . .`;

/** Where the song takes breath. */
const answer = `
  ${REST.repeat(3)} . . . . G5 . B5 .
  ${REST.repeat(3)} . . . . B5 . E6 .
  ${REST.repeat(7)} . . . . F5 . G5 .`;

const eachBar = (chords: string, play: (chord: string[]) => string) =>
  chords
    .split(',')
    .map(chord => play(chord.trim().split(' ')))
    .join(' ');

/** The game's sounds by their paths. */
const scores: Record<string, Score> = {
  'sound/sound_bg': {
    step: 0.34,
    looped: true,
    volume: 0.5,
    lines: [
      [bell, `${tune} ${answer}`],
      [softFlute, REST.repeat(16) + song],
      [
        marimba,
        `${eachBar(tuneChords, ([, low, middle, high]) => `${low} . ${high} . ${middle} . ${high} .`)}
         ${eachBar(songChords, ([, low, middle, high]) => `${low} . . ${high} . . ${middle} .`)}`,
      ],
      [bass, eachBar(`${tuneChords},${songChords}`, ([root]) => `${root} . . . . . . .`)],
      [pad, eachBar(`${tuneChords},${songChords}`, ([, ...above]) => `${above.join('+')} . . . . . . .`)],
    ],
  },
  'sound/sound_click': { step: 0.05, echo: 0.05, lines: [[bubble, 'G5']] },
  'sound/sound_clickOut': { step: 0.07, echo: 0.05, lines: [[bubble, 'E5 B5']] },
  'sound/sound_win': {
    step: 0.09,
    volume: 0.7,
    lines: [
      [marimba, 'C5 E5 G5 C6 . G5 C6+E6'],
      [bell, '. . . C6 . . E6+G6'],
      [bass, 'C3 . . . . . C3'],
    ],
  },
  // It asks. High enough for the small speaker of a phone.
  'sound/sound_lose': {
    step: 0.13,
    lines: [
      [flute, 'F5 E5 . A5'],
      [marimba, 'F4 E4 . A4'],
    ],
  },
  'sound/sound_build': {
    step: 0.14,
    echo: 0.08,
    lines: [
      [wood, 'G4 . G4 . A4 G4'],
      [bell, '. . . . . . C6+E6'],
    ],
  },
  // It cracks as often as its picture changes, and crumbles.
  'sound/sound_stone': { step: 0.12, echo: 0.1, lines: [[wood, 'E5 C5 E4+A4 C4 G3']] },
  'sound/sound_upgrade': {
    step: 0.075,
    lines: [
      [marimba, 'C5 D5 E5 G5 A5 C6 D6 E6 G6'],
      [bell, '. . . . . . . . . C6+E6+G6'],
      [pad, 'C4+E4+G4'],
    ],
  },
};

export async function soundOf(path: string) {
  if (!scores[path]) throw new Error(`There is no sound "${path}"`);
  return perform(scores[path]);
}
