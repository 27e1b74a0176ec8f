import { expect, test, vi } from 'vitest';
import { events } from './events.ts';
import { machine } from './machine.ts';
import { Node } from './node.ts';
import { Sprite } from './sprite.ts';
import { meanwhile } from './testing/meanwhile.ts';
import { openWith } from './testing/scene.ts';
import { until } from './testing/waiting.ts';
import { addressOf, isLost, textures } from './textures.ts';
import { EventOnline } from './tryAgain.ts';

test('a new scene keeps the pictures that were asked for last, and drops what there is no room for', () => {
  const large = { width: 1000, height: 700 };
  const names = ['first', 'used again', 'third', 'fourth', 'fifth', 'sixth'];
  const closed: string[] = [];
  for (const name of names) textures.put(name, { ...large, drop: () => closed.push(name) });
  textures.ask('used again');
  openWith();
  expect(names.filter(name => textures.at(name))).toEqual(['used again', 'third', 'fourth', 'fifth', 'sixth']);
  expect(closed).toEqual(['first']);
});

test('what a picture has around its frame lies around the node', async () => {
  // 80 × 50 of its 100 × 100 pixels are the frame.
  const picture = addressOf({ path: 'hat.png', overflow: [0.25, 1, 0, 0] });
  const node = Object.assign(new Node(), { width: 160, height: 50 });
  const sprite = Object.assign(node.attach(new Sprite()), { picture });
  expect(sprite.place).toEqual({ x: -80, y: -25, width: 160, height: 50 });
  await until(() => sprite.texture);
  expect(sprite.texture).toMatchObject({ width: 80, height: 50 });
  expect(sprite.place).toEqual({ x: -120, y: -25, width: 200, height: 100 });
});

test('a picture that was lost comes when the network is back', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const comeBack = meanwhile(machine, { picture: () => Promise.reject(new Error('offline')) });
  textures.ask('lost');
  await until(() => isLost('lost') && !textures.isBusy);
  comeBack();
  events.emit(EventOnline);
  await until(() => textures.at('lost'));
  expect(isLost('lost')).toBe(false);
});
