/*
 * Holds the screen's piecewise painting against a painting of the whole, on real canvases but
 * without a browser. The main test opens a scene, paints it, changes one thing and paints again;
 * the pixels must then match those painted after `fit`, which empties the canvas and forgets what
 * was shown. The stubs supply what `Screen` reads of page and document. They share two variables:
 * `painted` counts the events sent after a painting, and `besideIt` collects the canvases created
 * along the way. The other tests look at an untouched spot, a copied drawing and the recovery from
 * a loss.
 */
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { beforeEach, expect, test, vi } from 'vitest';
import { Button } from '../button.ts';
import { Drawing, drawing } from '../drawing.ts';
import { Label, label } from '../label.ts';
import { Mask, mask } from '../mask.ts';
import type { Node } from '../node.ts';
import { shade } from '../panel.ts';
import { node } from '../plan.ts';
import { Sprite } from '../sprite.ts';
import { openWith } from '../testing/scene.ts';
import { textures } from '../textures.ts';
import { onUnfit, Screen } from './screen.ts';

let painted = 0;
let besideIt: Canvas[] = [];

/** There is room beside the play area. */
function wideScreen() {
  const canvas = createCanvas(640, 568) as Canvas & HTMLCanvasElement;
  // `Screen` reads its size from these and tells of a painting through `dispatchEvent`, so
  // counting the calls counts the paintings that found something to do.
  const page = { clientWidth: 640, clientHeight: 568, style: { setProperty() {} }, dispatchEvent: () => painted++ };
  besideIt = [];
  return { canvas, screen: new Screen(Object.assign(canvas, page)) };
}

beforeEach(() => {
  vi.stubGlobal('devicePixelRatio', 1);
  const createElement = () => {
    const canvas = createCanvas(1, 1);
    // The last test has to wipe these too, as a browser may lose them together with the screen.
    besideIt.push(canvas);
    return canvas;
  };
  vi.stubGlobal('document', Object.assign(new EventTarget(), { createElement }));
  vi.stubGlobal('getComputedStyle', () => ({ paddingLeft: '0' }));
  for (const colour of ['red', 'green', 'white', 'skyblue']) {
    const bitmap = createCanvas(200, 200);
    const context = bitmap.getContext('2d');
    context.fillStyle = colour;
    context.fillRect(0, 0, 200, 200);
    // The hole in the middle lets what lies behind show through, so a repainted part needs that as
    // well.
    context.clearRect(80, 80, 40, 40);
    // It reaches out of its frame to the right.
    textures.put(colour, { width: 50, height: 100, overflow: [0, 0, 1, 0], bitmap });
  }
});

const picture = (name: string, address: string, x: number, y: number, size = 100) =>
  node(name, {
    at: [x, y],
    size: [size, size],
    // The button is there for the case that disables it and expects another look.
    with: () => [Object.assign(new Sprite(), { picture: address }), new Button()],
  });

const scene = () =>
  openWith(
    node('sky', { size: [1500, 1200], bleeds: true, with: () => [Object.assign(new Sprite(), { picture: 'white' })] }),
    picture('edge', 'red', -290, -60, 50),
    picture('thing', 'red', -180, 100),
    picture('other', 'green', -150, 60),
    label('words', '一二三', { at: [0, 300], outline: { color: '#0000ff', width: 12 } }),
    drawing('paper', { at: [150, 300] }),
    node(
      'frame',
      { at: [150, 0], size: [160, 160], clips: 40 },
      picture('framed', 'red', 40, 40, 150),
      picture('cornered', 'red', -60, 60, 30),
    ),
    mask('lens', { at: [-100, -300], size: [300, 300], shape: 'drawing' }, picture('hidden', 'green', -60, 0, 250)),
    mask('hole', { at: [180, -300], size: [80, 80], inverted: true }, picture('pierced', 'red', 0, 0, 150)),
    shade(() => {}, { active: false }),
  );

/**
 * What happens, the name of the node it happens to, and the change itself; the first two also make
 * up the test's title.
 */
const looks: [string, string, (thing: Node) => void][] = [
  ['goes', 'thing', thing => (thing.x += 30)],
  ['goes to the edge', 'thing', thing => (thing.x = -300)],
  ['turns', 'thing', thing => (thing.rotation = 30)],
  ['turns pale', 'thing', thing => (thing.opacity = 100)],
  ['has another colour', 'thing', thing => (thing.color = '#00ffff')],
  ['comes to the front', 'thing', thing => (thing.depth = 1)],
  ['goes to the back', 'other', other => (other.place = 1)],
  ['gives way to a finger', 'thing', thing => (thing.sway = { a: 0.8, b: 0, c: 0, d: 0.8, x: 0, y: 9 })],
  ['is hidden', 'thing', thing => (thing.active = false)],
  ['can be pressed no more', 'thing', thing => (thing.get(Button)!.enabled = false)],
  ['shows another picture', 'thing', thing => (thing.get(Sprite)!.picture = 'green')],
  ['comes as a picture', 'sky', sky => (sky.get(Sprite)!.picture = 'skyblue')],
  ['says something else', 'words', words => (words.get(Label)!.text = '四')],
  [
    'is drawn on',
    'paper',
    paper =>
      paper.get(Drawing)!.line(
        [
          { x: 0, y: 0 },
          { x: 40, y: 9 },
        ],
        { width: 30 },
      ),
  ],
  [
    'is drawn on for long',
    'paper',
    paper => {
      // Sixty strokes fall between two paintings, and still they may cause just one.
      for (let x = 0; x < 60; x++)
        paper.get(Drawing)!.line([
          { x, y: 0 },
          { x: x + 1, y: 60 },
        ]);
    },
  ],
  ['turns around what it shows', 'frame', frame => (frame.rotation = 45)],
  ['cuts off nothing any more', 'frame', frame => (frame.clips = false)],
  ['moves in a frame', 'framed', framed => (framed.x -= 90)],
  [
    'comes out of a frame and stays where it is',
    'cornered',
    cornered => {
      // The frame has to be looked up before `adopt`, which gives the node another parent.
      const frame = cornered.parent!;
      frame.parent!.adopt(cornered);
      cornered.place = frame.place + 1;
    },
  ],
  ['bleeds', 'edge', edge => (edge.bleeds = true)],
  ['is opened', 'lens', lens => lens.get(Mask)!.circle({ x: 20, y: 20 }, 70)],
  ['moves with its hole', 'hole', hole => (hole.x -= 50)],
  ['shows outside what it showed inside', 'hole', hole => (hole.get(Mask)!.inverted = false)],
  ['darkens all', 'shade', shade => (shade.active = true)],
];

test.each(looks)('what %s leaves nothing behind: %s', (_, name, change) => {
  const { canvas, screen } = wideScreen();
  const pixels = () => canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height).data;
  const find = scene();
  screen.paint();
  const before = pixels();
  // The first painting has been counted too, and is not meant here.
  painted = 0;
  change(find(name));
  // Painted twice on purpose: the second call must find nothing changed and send no event, so the
  // count stays at one.
  screen.paint();
  screen.paint();
  const partly = pixels();
  expect(painted, 'painted once').toBe(1);
  // Without this the next painting would find nothing to do, and the comparison would be of the
  // same pixels.
  screen.fit();
  screen.paint();
  const wholly = pixels();
  // Smooth edges may come out a little different.
  const differ = (one: typeof before, other: typeof before) =>
    one.some((value, at) => Math.abs(value - other[at]) > 32);
  // The first value proves that the change can be seen at all, without which the second would
  // prove nothing. A channel may be off by up to 32 of 255.
  expect([differ(before, wholly), differ(partly, wholly)]).toEqual([true, false]);
});

test('what lies apart from it is not painted again', () => {
  const { canvas, screen } = wideScreen();
  const find = scene();
  screen.paint();
  const context = canvas.getContext('2d');
  // The dot is meant in canvas pixels, whatever transform the painting has left behind.
  context.resetTransform();
  context.fillStyle = '#000000';
  // A black dot that belongs to no node. The thing's centre lies near row 234 and moves down by 10
  // pixels, far from row 560, so the dot outlives the partial painting; the whole one covers it
  // with the white sky.
  context.fillRect(320, 560, 1, 1);
  const dot = () => context.getImageData(320, 560, 1, 1).data[0];
  find('thing').y -= 20;
  screen.paint();
  expect(dot()).toBe(0);
  screen.fit();
  screen.paint();
  expect(dot()).toBe(255);
});

test('a copied drawing is seen beside its original', () => {
  const { canvas, screen } = wideScreen();
  const find = scene();
  const paper = find('paper');
  // Drawn before the copy is made, so the copy has to take over what is on the paper already.
  paper.get(Drawing)!.rectangle({ x: 0, y: 0 }, 40, 40, { fill: '#0000ff' });
  const copy = paper.parent!.add(paper.copy());
  copy.y -= 200;
  screen.paint();
  const isBlue = (...nodes: Node[]) =>
    nodes.map(({ x, y }) => {
      // Here a design pixel is half a canvas pixel, the scene's middle is at 320, 284, and y runs
      // upwards. The paper at 150, 300 is looked up at 395, 134, and its copy, 200 lower, at 395,
      // 234. On the white sky red and blue are equal, so only the drawing counts as blue.
      const [red, , blue] = canvas.getContext('2d').getImageData(320 + x / 2, 284 - y / 2, 1, 1).data;
      return blue > red;
    });
  expect(isBlue(paper, copy)).toEqual([true, true]);
});

test('a screen that the browser has lost comes back whole, with all that was prepared beside it', () => {
  const { canvas, screen } = wideScreen();
  const listening = new EventTarget();
  // This canvas gets its listeners from a separate target, and the method is bound because it
  // works only on the target it belongs to.
  Object.assign(canvas, { addEventListener: listening.addEventListener.bind(listening) });
  vi.stubGlobal(
    'ResizeObserver',
    class {
      observe() {}
    },
  );
  // Neither this nor the observer above ever reports a change, so a new fit can come only from the
  // two events sent below.
  vi.stubGlobal('matchMedia', () => new EventTarget());
  onUnfit(canvas, () => {
    screen.fit();
    screen.paint();
  });
  const find = openWith(
    node('sky', { size: [1500, 1200], bleeds: true, with: () => [Object.assign(new Sprite(), { picture: 'white' })] }),
    picture('tinted', 'red', -150, 300),
    picture('stretched', 'green', 150, 300),
    mask('rubbed', { size: [300, 300], shape: 'drawing' }, picture('', 'skyblue', 0, 0, 250)),
  );
  // Any colour but white makes `tinted` prepare a canvas of its own, which can then be lost.
  find('tinted').color = '#888888';
  find('stretched').get(Sprite)!.slices = 20;
  for (const x of [-60, 0, 60]) find('rubbed').get(Mask)!.circle({ x, y: 0 }, 50);
  screen.paint();
  const pixels = () => Buffer.from(canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height).data);
  const before = pixels();
  const loss = (told: EventTarget, event: string) => {
    // Setting a canvas's width empties it, even if the width stays the same; that stands for the
    // loss. Were the prepared canvases not forgotten before the new painting, they would be drawn
    // empty and the pixels would differ.
    for (const lost of [canvas, ...besideIt]) lost.width += 0;
    told.dispatchEvent(new Event(event));
    return pixels().equals(before);
  };
  // The second loss also wipes the canvases made while recovering from the first. The stubbed
  // document has no `hidden`, so it counts as visible and the screen is renewed.
  expect([loss(listening, 'contextrestored'), loss(document, 'visibilitychange')]).toEqual([true, true]);
});
