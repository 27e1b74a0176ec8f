import { Component } from './component.ts';
import { Sprite } from './sprite.ts';

export interface Clip {
  /** The addresses of its pictures. */
  frames: readonly string[];
  /** Frames a second. */
  sample?: number;
  /** Unless it loops, it plays once. */
  wrapMode?: 'once' | 'loop';
  speed?: number;
  repeatCount?: number;
  /** Seconds for one pass over the frames; it goes before `sample`. */
  duration?: number;
}

const EMPTY: Clip = { frames: [] };

/** Shows pictures one after the other on its node's sprite. The node tells "finished" when a play has come to its end. */
export class FrameAnimation extends Component {
  private clips: Readonly<Record<string, Clip>> = {};
  private name = '';
  private clip = EMPTY;
  private shown = 0;
  private running = false;

  /** Adds a clip, or changes what is said of it, even while it is played. */
  set(name: string, change: Partial<Clip>) {
    this.clips = { ...this.clips, [name]: { ...EMPTY, ...this.clips[name], ...change } };
    this.name ||= name;
    if (name !== this.name || this.clip === EMPTY) return;
    this.clip = { ...this.clip, ...change };
    if (this.running) this.resume();
  }

  /** Plays a clip from its first frame; without a name the one that was played last, or else the first. */
  play(name = this.name, how: Partial<Clip> = {}) {
    this.name = name;
    this.clip = { ...EMPTY, ...this.clips[name], ...how };
    this.shown = 0;
    this.show();
    this.resume();
  }

  /** The frame that is shown stays. */
  stop(name = this.name) {
    if (name !== this.name) return;
    this.pause();
    this.clip = EMPTY;
  }

  pause() {
    this.running = false;
    this.cancel();
  }

  resume() {
    const { frames, speed = 1 } = this.clip;
    this.cancel();
    this.running = true;
    if (frames.length) this.every(this.duration / frames.length / speed, () => this.next());
  }

  /** Seconds of one pass at plain speed. */
  get duration() {
    const {
      frames,
      sample = 10,
      duration,
    } = this.clip.frames.length ? this.clip : (this.clips[this.name] ?? this.clip);
    return duration ?? frames.length / sample;
  }

  private next() {
    const { frames, wrapMode, repeatCount = wrapMode === 'loop' ? Number.POSITIVE_INFINITY : 1 } = this.clip;
    if (++this.shown < repeatCount * frames.length) return this.show();
    this.stop();
    this.node.emit('finished', this);
  }

  private show() {
    const { frames } = this.clip;
    const sprite = this.node.get(Sprite);
    if (sprite && frames.length) sprite.picture = frames[this.shown % frames.length];
  }
}
