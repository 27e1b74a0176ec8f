import { describe, expect, test, vi } from 'vitest';
import { Button, button } from '../../engine/button.ts';
import { Drawing, drawing } from '../../engine/drawing.ts';
import { Label, label } from '../../engine/label.ts';
import { Node } from '../../engine/node.ts';
import { node } from '../../engine/plan.ts';
import { ProgressBar } from '../../engine/progressBar.ts';
import { drag, play, tap, taps, wait } from '../../engine/testing/play.ts';
import { level } from '../Level.ts';
import { strokes } from '../testing/things.ts';
import { visit } from '../testing/visit.ts';
import { WriteLevel_1 } from './WriteLevel_1.ts';

const box = (name: string, x: number, y = 0, ...children: ReturnType<typeof node>[]) =>
  node(name, { at: [x, y], size: [100, 100] }, ...children);

test('a thing is at another when it is near enough for their sizes, or lies over its middle', async () => {
  const { level: self } = await visit(level({ lens: Node, coin: Node }, WriteLevel_1), box('lens', 0), box('coin', 0));
  const { lens: targetNode, coin: otherNode } = self;
  Object.assign(otherNode, { width: 60, height: 60 });
  for (const [x, disParam, near] of [
    [10, undefined, true],
    [11, undefined, false],
    [13, { proportion: 4, minValue: 13, maxValue: 20 }, true],
    [20, { proportion: 2, minValue: 13, maxValue: 20 }, true],
    [1, { minValue: 13 }, false],
  ] as const) {
    otherNode.x = x;
    expect(self.intersectsResult({ targetNode, otherNode, disParam }), `${x}`).toBe(near);
  }
  otherNode.x = 50;
  expect(self.intersectsResult({ targetNode, otherNode, type: 'contact' })).toBe(true);
});

describe('connectionIcon', () => {
  const open = async () => {
    const icons = ['left0', 'left1', 'right0', 'right1'];
    const { level: self, ...visitor } = await visit(
      level({ left0: Node, left1: Node, right0: Node, right1: Node }, WriteLevel_1),
      ...icons.map((name, index) => box(name, index < 2 ? -200 : 200, index % 2 ? -150 : 150, node('line'))),
    );
    const { left0, left1, right0, right1 } = self;
    const options = { leftIconArr: [left0, left1], rightIconArr: [right0, right1], initOrderArr: [1, 0] };
    return { self, options, ...visitor };
  };

  test('is won when every icon is joined to its own', async () => {
    const { self, options, told } = await open();
    self.connectionIcon(options);
    expect(self.right0.y).toBe(-150);
    await play(drag('left0', 'right0'));
    expect([self.left0.children[0].active, told()]).toEqual([true, '']);
    await play(drag('left1', 'right1'));
    expect(told()).toBe('tick win');
  });

  test('begins anew after a wrong line, and a line to nowhere goes', async () => {
    const { self, options, told } = await open();
    self.connectionIcon(options);
    await play(drag('left0', [100, 0]));
    expect([self.left0.children[0].active, told()]).toEqual([false, '']);
    await play(drag('left0', 'right1'), drag('left1', 'right0'));
    expect([self.left0.children[0].active, told()]).toEqual([false, 'puzzled lose']);
  });

  test('refuses an order that is none', async () => {
    const { self, options } = await open();
    const complaint = vi.spyOn(console, 'warn').mockImplementation(() => {});
    self.connectionIcon({ ...options, initOrderArr: [0, 2] });
    expect(complaint).toHaveBeenLastCalledWith('{数组元素数字不合法--0,2}');
  });
});

test('a drawing is right when it has touched every check node', async () => {
  const {
    level: self,
    tell,
    told,
  } = await visit(
    level({ paper: Drawing, one: Node, two: Node }, WriteLevel_1),
    drawing('paper', { size: [640, 1000] }, box('one', -200), box('two', 200)),
  );
  self.drawnSuitableGraphics({
    elementNode: self.paper.node,
    graphicsCom: self.paper,
    checkNodeArr: [self.one, self.two],
    winCallback: () => tell('drawn'),
  });
  await play(drag([-200, 0], [300, 0]));
  expect(told()).toBe('');
  await play(drag([-200, 0], [400, 0]));
  expect([told(), self.paper.shapes]).toEqual(['drawn', []]);
});

test('a path is asked at its points', async () => {
  const { level: self, tell, told } = await visit(level({ car: Node }, WriteLevel_1), box('car', 0));
  const [corner, end] = [
    { x: 300, y: 0 },
    { x: 300, y: 150 },
  ];
  self.moveToTarget({
    elementNode: self.car,
    pointArr: [corner, end],
    moveCallback: ({ x }) => tell(`passed(${x})`),
    endCallback: () => tell('arrived'),
  });
  await play(wait(1.1));
  expect([told(), self.car.y > 0]).toEqual(['passed(620)', true]);
  await play(wait(0.5));
  expect([told(), self.car.position]).toEqual(['arrived', end]);
});

test('taps fill a bar that drains when they stop', async () => {
  const { level: self, tell, told } = await visit(level({ pump: Node }, WriteLevel_1), box('pump', 0));
  const proBar = self.pump.attach(new ProgressBar());
  self.clickProgressBar({ elementNode: self.pump, proBar, winCallBack: () => tell('full') });
  await play(taps(2, 'pump'), wait(0.4));
  const { progress } = proBar;
  expect(progress).toBeLessThan(0.4);
  await play(wait(0.2));
  expect(proBar.progress).toBeLessThan(progress);
  await play(taps(6, 'pump'), wait(1));
  expect([told(), proBar.progress >= 1]).toEqual(['full', true]);
});

test('one tool rubs several things away, each with its own strokes', async () => {
  const {
    level: self,
    tell,
    told,
  } = await visit(
    level({ rag: Node, spot: Node, stain: Node }, WriteLevel_1),
    box('spot', 20),
    box('stain', 300),
    box('rag', 0),
  );
  const crashNodeArr = [self.spot, self.stain];
  self.rubTargetCrash_1({ elementNode: self.rag, crashNodeArr, rubCallback: () => tell('clean') });
  await play(strokes(11, 'rag'));
  expect(crashNodeArr.map(node => node.active)).toEqual([false, true]);
  await play(drag('rag', 'stain'), strokes(11, 'rag'));
  expect(told()).toBe('clean');
});

describe('words', () => {
  test('a character is put together from its pieces', async () => {
    const piece = (name: string, jointAt: number) => node(name, { size: [60, 60] }, node('node', { at: [jointAt, 0] }));
    const { level: self, told } = await visit(
      level({ boxLayer: Node, frame: Node, bt: Node, sun: Node, moon: Node }, WriteLevel_1),
      node('frame', { at: [0, 200], size: [400, 400] }),
      node('boxLayer', { at: [0, -300] }, box('', -100, 0, piece('sun', 30)), box('', 100, 0, piece('moon', -30))),
      box('bt', 0, -450),
    );
    Object.assign(self, { maxDis: 20, maxFrameWidth: 300 });
    self.makeUpText_initData();
    self.makeUpText_ChangeSize([0.5, 0.5]);
    self.makeUpTextEvent();
    await play(drag('sun', [0, 100]), wait(0.2));
    expect([self.sun.parent, self.sun.scale, self.sun.x]).toEqual([self.boxLayer.children[0], 0.5, 0]);
    await play(tap('bt'));
    expect(told()).toBe('click click puzzled lose');
    await play(drag('sun', [70, 500]), drag('moon', [-65, 500]), tap('bt'), wait(0.2));
    expect(told()).toBe('click click click tick win(2)');
    expect(self.convertToNodeAR(self.sun.children[0], self.frame).x).toBeCloseTo(0);
  });

  test('a word is spelt with keys, and a wrong one goes after a while', async () => {
    const lettered = (name: string, x: number, y: number) => box(name, x, y, label('Label', ''));
    const { level: self, told } = await visit(
      level({ slot0: Node, slot1: Node, key0: Node, key1: Node, clearBt: Node, answerLayer: Node }, WriteLevel_1),
      ...[0, 1].flatMap(index => [lettered(`slot${index}`, index * 120, 200), lettered(`key${index}`, index * 120, 0)]),
      box('clearBt', -200),
      node('answerLayer', { at: [0, 200] }),
    );
    const words = { btText: ['酒', '精'], rightText: ['酒', '精'], targetText: [] };
    Object.assign(self, words, { answerArr: [self.slot0, self.slot1], inputBoxArr: [self.key0, self.key1] });
    self.Tessaly_ready();
    self.Tessaly_clickInputBox();
    await play(tap('key1'), tap('key1'), tap('key0'), wait(1));
    expect([told(), self.targetText.length]).toEqual(['click click puzzled lose', 2]);
    await play(wait(0.3), tap('key0'), tap('key0'), tap('clearBt'), tap('key1'));
    expect(told()).toBe('click click puzzled lose');
    await play(wait(1.3), tap('key0'), tap('key1'));
    expect(told()).toBe('click click tick win(1.8)');
  });

  test('the parts of a character are traced, either way round', async () => {
    const { level: self, told } = await visit(
      level({ frame: Node, paper: Node, word: Label, part: Label, slots: [Node], ok: Button }, WriteLevel_1),
      node('frame', { size: [600, 600] }, drawing('paper', { size: [600, 600] })),
      label('word', '', { at: [0, 400] }),
      label('part', '', { at: [0, 400] }),
      ...[0, 1, 2, 3].map(index => node('', { in: 'slots', at: [index * 90, -400] }, label('', ''))),
      button('ok', () => {}, { at: [0, -500], size: [100, 60] }),
    );
    // Four bars, one under the other.
    const rows = [-150, -50, 50, 150];
    self.oneStroke({
      zi_content: '王',
      child: '一,二,三,王',
      points: rows.map(y => [-200, 0, 200].map(x => ({ x, y: -y }))),
      content: self.frame,
      frame: self.frame,
      graphicsNode: self.paper,
      contentLab: self.word,
      rightLab: self.part,
      boxs: self.slots,
      button: self.ok,
      errorValueData: { xProport: 1, yProport: 1, xDis: 0, yDis: 0, r: 0, errorValue: 40 },
    });
    const trace = (from: number, to: number, y: number) => drag([from, y], [to - from, 0], 0.4);
    self.drawLine({ graphicsNode: self.paper, prePointPos: { x: 0, y: 0 }, currentPointPos: { x: 9, y: 0 } });
    expect(self.paper.get(Drawing)!.shapes[0]).toMatchObject({ stroke: '#000000', width: 10 });
    await play(trace(-200, 200, -150), tap('ok'), wait(1.6));
    expect([told(), self.slots.map(slot => slot.active)]).toEqual(['', [true, false, false, false]]);
    await play(trace(-200, 200, -150), tap('ok'));
    expect(told()).toBe('puzzled lose');
    for (const y of [-50, 50, 150]) await play(trace(200, -200, y), tap('ok'), wait(1.6));
    expect(told()).toBe('tick win(1.5)');
  });
});
