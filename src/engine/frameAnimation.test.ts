/*
 * Plays a clip of two pictures and writes down, as a string, what the sprite shows at each tenth
 * of a second. A tenth is six frames of the game, which at the default sample of 10 is also the
 * time of one picture. `told` gathers the "finished" news, which comes when a play runs out but
 * not when it is stopped.
 */
import { expect, test } from 'vitest';
import { type Clip, FrameAnimation } from './frameAnimation.ts';
import { node } from './plan.ts';
import { Sprite } from './sprite.ts';
import { frames, openWith } from './testing/scene.ts';

function animated(clip: Partial<Clip>) {
  const actor = openWith(node('actor', { with: () => [new Sprite(), new FrameAnimation()] }))('actor');
  const animation = actor.get(FrameAnimation)!;
  animation.set('walk', { frames: ['a', 'b'], sample: 10, ...clip });
  const told: string[] = [];
  actor.on('finished', () => told.push('finished'));
  /** What is shown after so many tenths of a second. */
  const shown = (tenths: number) =>
    Array.from({ length: tenths }, () => {
      const { picture } = actor.get(Sprite)!;
      frames(6);
      return picture;
    }).join('');
  return { animation, told, shown };
}

// With duration 0.6 each of the two pictures stays 0.3 seconds, hence "aaabbb"; at speed 0.5 it is
// 0.2 / 2 / 0.5 = 0.2 seconds, hence "aabb" and then the last picture stays.
test.each<[Partial<Clip>, Partial<Clip>, string, boolean]>([
  [{}, {}, 'abbbbb', true],
  [{ wrapMode: 'loop' }, {}, 'ababab', false],
  [{}, { repeatCount: 2 }, 'ababbb', true],
  [{ wrapMode: 'loop' }, { repeatCount: 1, speed: 0.5 }, 'aabbbb', true],
  [{ duration: 0.6 }, {}, 'aaabbb', true],
])('a clip with %o, played with %o', (clip, how, expected, ends) => {
  const { animation, told, shown } = animated(clip);
  animation.play('walk', how);
  frames(1);
  expect(shown(6)).toBe(expected);
  // The slowest play ends just about where the sampling does, so a few more frames pass before
  // `told` is read.
  frames(6);
  expect(told).toEqual(ends ? ['finished'] : []);
});

test('it can be stopped, held and played again', () => {
  const { animation, told, shown } = animated({ wrapMode: 'loop' });
  // Nothing has been played yet, so this comes from the stored clip: 2 frames / 10 = 0.2.
  expect(animation.duration).toBe(0.2);
  animation.play();
  frames(1);
  expect(shown(2)).toBe('ab');
  animation.pause();
  expect(shown(2)).toBe('aa');
  animation.resume();
  frames(1);
  expect(shown(2)).toBe('ab');
  // A change during play starts the timer again with the new interval, 0.4 / 2 = 0.2 seconds, and
  // keeps the picture.
  animation.set('walk', { duration: 0.4 });
  expect(shown(4)).toBe('aabb');
  animation.set('walk', { duration: 0.2 });
  animation.stop('run');
  expect(shown(2)).toBe('ab');
  animation.stop();
  // After `stop` the clip has no frames, so `resume` sets no timer.
  animation.resume();
  expect(shown(2)).toBe('aa');
  expect(told).toEqual([]);
});
