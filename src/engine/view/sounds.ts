import type { Clip, Speaker } from '../machine.ts';

/** Browsers let a page be heard from the first touch on. */
const touched = new Promise<unknown>(resolve => {
  for (const kind of ['pointerup', 'keydown']) addEventListener(kind, resolve, { capture: true, once: true });
});

/** Of what is asked for before the first touch it remembers the music. A hidden page is silent. */
export function speaker(): Speaker {
  const playing = new Set<AudioBufferSourceNode>();
  let room: AudioContext | undefined;
  let first = () => {};
  let paused = false;

  const listen = () => (paused || document.hidden ? room?.suspend() : room?.resume());
  const pause = (on: boolean) => {
    paused = on;
    listen();
  };
  touched.then(() => {
    room = new AudioContext();
    document.addEventListener('visibilitychange', listen);
    first();
  });

  function play(clip: Clip, volume: number, looped: boolean) {
    if (!room) {
      if (looped) first = () => play(clip, volume, looped);
      return;
    }
    const source = new AudioBufferSourceNode(room, { buffer: clip as AudioBuffer, loop: looped });
    source.connect(new GainNode(room, { gain: volume })).connect(room.destination);
    source.onended = () => playing.delete(source);
    source.start();
    playing.add(source);
  }

  return {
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
