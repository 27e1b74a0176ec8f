import type { Sound, Speaker } from '../machine.ts';

/** Browsers let a page be heard from the first touch on. What it takes to be heard can be there before. */
const touched = new Promise<unknown>(resolve => {
  for (const kind of ['pointerup', 'keydown']) addEventListener(kind, resolve, { capture: true, once: true });
});

/** Milliseconds for which a speaker stays on after a touch, in case that is to be heard. */
const EXPECTING = 1000;

/**
 * Of what is asked for before the first touch it remembers the music. A speaker that is on costs more than a resting
 * puzzle: it is off while it has nothing to play, and the later it may answer (in seconds), the less it costs.
 */
export function speaker(latencyHint: AudioContextLatencyCategory | number): Speaker & { prepare(): void } {
  const playing = new Set<AudioBufferSourceNode>();
  let room: AudioContext | undefined;
  let isHeard = false;
  let first = () => {};
  let paused = false;

  const turn = (on: boolean) => (on && !paused && !document.hidden ? room?.resume() : room?.suspend());
  const settle = () => turn(playing.size > 0);
  const pause = (on: boolean) => {
    paused = on;
    settle();
  };
  /** To find the loudspeaker takes a busy machine half a second. */
  const prepare = () => {
    room ??= new AudioContext({ latencyHint });
  };
  touched.then(() => {
    prepare();
    isHeard = true;
    turn(true);
    document.addEventListener('visibilitychange', settle);
    addEventListener(
      'pointerdown',
      () => {
        turn(true);
        setTimeout(settle, EXPECTING);
      },
      true,
    );
    first();
    settle();
  });

  function play(sound: Sound, volume: number, looped: boolean, pitch = 1) {
    if (!room || !isHeard) {
      if (looped) first = () => play(sound, volume, looped);
      return;
    }
    const source = new AudioBufferSourceNode(room, { buffer: sound as AudioBuffer, loop: looped, playbackRate: pitch });
    source.connect(new GainNode(room, { gain: volume })).connect(room.destination);
    source.onended = () => {
      playing.delete(source);
      settle();
    };
    source.start();
    playing.add(source);
    settle();
  }

  return {
    prepare,
    play,
    pause: () => pause(true),
    resume: () => pause(false),
    stop() {
      first = () => {};
      for (const source of playing) source.stop();
      playing.clear();
    },
    isPlaying: () => playing.size > 0 && !paused,
  };
}
