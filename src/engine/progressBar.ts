import { made, type Placing, type Plan } from './plan.ts';
import { dress, Sprite, type SpriteLook } from './sprite.ts';

/** A picture of which as much is shown as has been done. */
export class ProgressBar extends Sprite {
  fill: SpriteLook['fill'] = 'right';

  /** From 0 to 1. */
  get progress() {
    return this.fillRange;
  }
  set progress(progress: number) {
    this.fillRange = progress;
  }
}

/** The moving part of a bar, to stand on the picture of its trough: `progressBar('power', 'bar-fill', 0.3, { fill: 'up' })`. */
export const progressBar = (
  name: string,
  picture: string,
  progress: number,
  placing: Placing & SpriteLook = {},
  ...children: Plan[]
) =>
  made(
    name,
    (node, sheet) => (dress(node, sheet, picture, placing, new ProgressBar()).progress = progress),
    placing,
    children,
  );
