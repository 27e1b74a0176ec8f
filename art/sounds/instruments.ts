/** How a voice sounds: the strength of its harmonics, and the seconds in which a note begins and fades. */
interface Voice {
  harmonics: number[];
  attack: number;
  fade: number;
  volume: number;
  /** How many times as high a note begins; it is at its pitch a moment later. */
  slide?: number;
}

export const marimba: Voice = { harmonics: [1, 0, 0, 0.18], attack: 0.004, fade: 0.6, volume: 0.3 };
export const bell: Voice = { harmonics: [1, 0.25, 0.1, 0, 0.06], attack: 0.004, fade: 1.1, volume: 0.24 };
export const flute: Voice = { harmonics: [1, 0.3, 0.08], attack: 0.05, fade: 0.6, volume: 0.3 };
/** The same flute, softly and with a long breath. */
export const softFlute: Voice = { ...flute, fade: 1.6, volume: 0.22 };
export const bass: Voice = { harmonics: [1, 0.35, 0.1], attack: 0.02, fade: 1.5, volume: 0.26 };
export const pad: Voice = { harmonics: [1, 0.2, 0.12, 0.04], attack: 0.8, fade: 3, volume: 0.05 };
export const bubble: Voice = { harmonics: [1, 0.1], attack: 0.003, fade: 0.12, volume: 0.5, slide: 0.6 };
export const wood: Voice = { harmonics: [1, 0.5, 0.3, 0.2], attack: 0.001, fade: 0.1, volume: 0.6, slide: 2 };

export interface Score {
  /** Seconds from note to note. */
  step: number;
  /** What each voice plays: notes like C5 or F#4 one after the other, + between those that sound together, . for none. */
  lines: [voice: Voice, notes: string][];
  volume?: number;
  /** How much of each sound comes back from the walls: after a short one it is heard as a second. */
  echo?: number;
  /** The end runs on into the beginning. */
  looped?: boolean;
}

const HALF_TONES: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

function pitchOf(note: string) {
  const [, letter, sharp, octave] = /^([A-G])(#?)(\d)$/.exec(note)!;
  return 440 * 2 ** (Number(octave) - 4 + (HALF_TONES[letter] + sharp.length) / 12);
}

/** Samples a second: none of the voices has anything above half of it. */
const RATE = 24_000;
/** Seconds for the last notes and their echo to fade. */
const TAIL = 2.5;

/** Steps that are played at once: each note costs as long as its room is heard, also before it begins and after its end. */
const PHRASE = 32;

/** Plays a score into memory, beside the game: one phrase after the other, each with all that still sounds after it. */
export async function perform({ step, lines, volume = 1, echo = 0.25, looped }: Score): Promise<AudioBuffer> {
  const parts = lines.map(([voice, notes]) => ({ voice, chords: notes.trim().split(/\s+/) }));
  const steps = Math.max(...parts.map(({ chords }) => chords.length));
  const samples = (steps: number, tail = TAIL) => Math.round((steps * step + tail) * RATE);
  const score = new AudioBuffer({ length: samples(steps, looped ? 0 : TAIL), sampleRate: RATE });
  const whole = score.getChannelData(0);
  for (let start = 0; start < steps; start += PHRASE) {
    const room = new OfflineAudioContext(1, samples(Math.min(PHRASE, steps - start)), RATE);
    const hall = hallIn(room, volume, echo);
    for (const { voice, chords } of parts) {
      const wave = waveOf(voice, room);
      for (const [index, chord] of chords.slice(start, start + PHRASE).entries())
        for (const note of chord.split('+')) if (note !== '.') strike(voice, wave, pitchOf(note), index * step, hall);
    }
    lay((await room.startRendering()).getChannelData(0), whole, samples(start, 0));
  }
  return score;
}

/** What still sounds after the end lies over the beginning. */
function lay(played: Float32Array, whole: Float32Array, at: number) {
  for (let index = 0, place = at; index < played.length; index++, place++) {
    if (place === whole.length) place = 0;
    whole[place] += played[index];
  }
}

const waveOf = ({ harmonics }: Voice, room: BaseAudioContext) =>
  new PeriodicWave(room, { real: [0, ...harmonics.map(() => 0)], imag: [0, ...harmonics] });

function strike(voice: Voice, wave: PeriodicWave, pitch: number, at: number, hall: AudioNode) {
  const { attack, fade, volume, slide = 1 } = voice;
  const room = hall.context;
  const tone = new OscillatorNode(room, { type: 'custom', periodicWave: wave });
  tone.frequency.setValueAtTime(pitch * slide, at);
  tone.frequency.exponentialRampToValueAtTime(pitch, at + 0.03);
  const loudness = new GainNode(room, { gain: 0 });
  loudness.gain.setValueAtTime(0, at);
  loudness.gain.linearRampToValueAtTime(volume, at + attack);
  loudness.gain.setTargetAtTime(0, at + attack, fade / 4);
  tone.connect(loudness).connect(hall);
  tone.start(at);
  tone.stop(at + attack + fade * 1.5);
}

/** A small warm room: what sounds in it comes back a few times, each time softer and duller. */
function hallIn(room: BaseAudioContext, volume: number, echo: number) {
  const hall = new GainNode(room, { gain: volume });
  const way = new DelayNode(room, { delayTime: 0.17 });
  const walls = new BiquadFilterNode(room, { type: 'lowpass', frequency: 1600 });
  const back = new GainNode(room, { gain: echo });
  hall.connect(room.destination);
  hall.connect(way).connect(walls).connect(back).connect(room.destination);
  back.connect(way);
  return hall;
}
