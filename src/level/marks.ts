import { type Action, overshoot, remove, scaleTo, sequence } from '../engine/actions.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { AREA } from '../engine/scenes.ts';
import { sprite } from '../engine/sprite.ts';
import pictures from './marks.svg';

interface Where {
  on: Node;
  position: Point;
  scale?: number;
  depth: number;
}

/** So far from the screen's edge it is seen whole. */
const ROOM = 46;

const within = (place: number, size: number) => Math.min(Math.max(place, ROOM), size - ROOM);

/** A mark springs up, does what it is there for, and is gone. */
export function mark(picture: 'right' | 'wrong', { on, position, scale = 0, depth }: Where, ...acts: Action[]) {
  const size = scale || 0.5;
  const node = sprite(`${picture}Sprite`, picture, { at: [position.x, position.y], scale: size / 2 })(pictures);
  on.add(node, depth);
  const { x, y } = node.worldPoint();
  node.position = on.localPoint({ x: within(x, AREA.width), y: within(y, AREA.height) });
  node.run(scaleTo(0.15, size, size, overshoot));
  node.run(sequence(...acts, remove()));
}
