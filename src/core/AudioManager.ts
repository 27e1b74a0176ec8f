import { machine, type Sound } from '../engine/machine.ts';
import { Shelf } from '../engine/shelf.ts';

/** The paths of the game's sounds. */
export const AudioName = {
  bg: 'sound/sound_bg',
  clickOut: 'sound/sound_clickOut',
  click: 'sound/sound_click',
  lose: 'sound/sound_lose',
  win: 'sound/sound_win',
  build: 'sound/sound_build',
  upgrade: 'sound/sound_upgrade',
  stone: 'sound/sound_stone',
} as const;

const sounds = new Shelf(path => machine.sound(path));

/** Gives the sound at once when it is at hand; without it nothing plays. */
const withSound = (path: string, operation: string, play: (sound: Sound) => void) =>
  sounds.ask(path, (error, sound) => {
    if (sound) play(sound);
    else console.error(`${operation} err:`, error);
  });

/** Nothing is heard as often as a tap: so each is up to a half tone higher or lower than it was written. */
const pitchOf = (path: string) => (path === AudioName.click ? 2 ** ((2 * Math.random() - 1) / 12) : 1);

/** The path of the music that plays, or would if the player let it. */
let tune = '';

const Instance = {
  playEffectWX(path: string) {
    console.debug('filePath ==>', path);
    withSound(path, 'playResEffect', sound => machine.effects.play(sound, 0.5, false, pitchOf(path)));
  },

  /** There is one piece of music at a time; the same one just goes on. After it the effects are made: none is to come late. */
  playMusicWX(path: string) {
    withSound(path, 'playResMusic', sound => {
      if (path === tune) return;
      tune = path;
      machine.music.stop();
      machine.music.play(sound, 1, true);
      for (const effect of Object.values(AudioName)) sounds.ask(effect);
    });
  },

  pauseAllEffects: () => machine.effects.pause(),
  resumeAllEffects: () => machine.effects.resume(),
  pauseMusic: () => machine.music.pause(),
  resumeMusic: () => machine.music.resume(),
  stopMusic() {
    tune = '';
    machine.music.stop();
  },
  isMusicPlaying() {
    const plays = machine.music.isPlaying();
    console.log('isMusicPlaying', plays);
    return plays;
  },
};

export const AudioManager = { Instance, AudioName };

/** What a button says, and a touch that counts. */
export const click = () => Instance.playEffectWX(AudioName.click);
