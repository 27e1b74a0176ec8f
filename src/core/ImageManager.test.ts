/*
 * Checks how a picture reaches a sprite when its loads fail, recover or never answer. `show`
 * installs a quiet host and a mocked picture loader, asks for a picture and hands back the mocks
 * and the node. Fake timers then let `pass` run through the waiting.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { quietMachine, runOn } from '../engine/machine.ts';
import { Node } from '../engine/node.ts';
import { Sprite } from '../engine/sprite.ts';
import { pass } from '../engine/testing/waiting.ts';
import { type HostKind, useHost } from '../host/host.ts';
import { quietHost } from '../host/quiet.ts';
import { ImageManager } from './ImageManager.ts';

const { instance: images } = ImageManager;
const texture = { width: 30, height: 20 };

/**
 * Counts on through all tests, so that each `show` asks for a new URL. A picture that `textures`
 * already has would call back without a fetch.
 */
let pictures = 0;

/** Shows a picture that nobody has asked for yet in a new node, on this host and with this network. */
function show(kind: HostKind, picture: () => Promise<typeof texture>) {
  const fetched = vi.fn(picture);
  const done = vi.fn();
  const node = new Node();
  const url = `${++pictures}.png`;
  node.attach(new Sprite());
  useHost(quietHost({ kind }));
  runOn({ ...quietMachine, picture: fetched });
  images.setNetWorkTexture2D(url, node, done);
  return { url, node, fetched, done };
}

beforeEach(() => {
  vi.useFakeTimers();
  for (const how of ['warn', 'error'] as const) vi.spyOn(console, how).mockImplementation(() => {});
});

/**
 * `failing(2)` rejects two calls and answers the third. `Infinity` stays the same when lowered, so
 * that loader never answers.
 */
const failing = (times: number) => async () => {
  if (times-- > 0) throw new Error('lost');
  return texture;
};

test('a picture that is lost twice is shown, and from then on at once', async () => {
  const { url, node, fetched, done } = show('bytedance', failing(2));
  await pass(0.25);
  expect(fetched).toHaveBeenCalledTimes(3);
  expect(done).toHaveBeenCalledExactlyOnceWith(undefined, texture);
  expect([node.get(Sprite)!.picture, node.width, node.height]).toEqual([url, 30, 20]);
  images.setNetWorkTexture2D(url, new Node(), done);
  expect(done).toHaveBeenCalledTimes(2);
});

test('one that is lost three times leaves everything as it was, and is asked for again later', async () => {
  const { node, fetched, done } = show('bytedance', failing(Infinity));
  await pass(2);
  expect(fetched).toHaveBeenCalledTimes(3);
  // Only the host `oppo` passes failures on to the callback; for others they end in silence.
  expect(done).not.toHaveBeenCalled();
  expect(node.get(Sprite)!.picture).toBe('');
});

// The request makes the first fetch, the looks after 5, 10 and 15 seconds make it 2, 3 and 4, and
// the look after 20 gives up with an error.
test('where loads get stuck, they are begun anew every five seconds, and given up after twenty', async () => {
  const stuck = () => new Promise<never>(() => {});
  const { fetched, done } = show('oppo', stuck);
  for (const starts of [2, 3, 4]) {
    expect(done).not.toHaveBeenCalled();
    await pass(5);
    expect(fetched).toHaveBeenCalledTimes(starts);
  }
  await pass(5);
  expect(done).toHaveBeenCalledExactlyOnceWith(expect.any(Error), undefined);
});
