/*
 * Builds labels outside a scene and checks how their words break into lines and how large that
 * makes the node. The node takes its size from the label, which typesets on being asked, so no
 * frame has to run in between. A given width stays the node's width, however short the lines are.
 */
import { expect, test } from 'vitest';
import { Label, label, type WordStyle } from './label.ts';
import type { Placing } from './plan.ts';
import { RichText, richText } from './richText.ts';

// Without a screen a Chinese letter is as wide as the font is large, any other a little more than half.
const build = (text: string, placing: Placing & WordStyle = {}) => label('', text, { fontSize: 20, ...placing })({});
const linesOf = (words: Label) => words.typeset.lines.map(line => line.pieces.map(piece => piece.text).join(''));

// At size 20 a line is 25 high, 1.25 times the font. Nine letters in 160 would fall into eight and
// one; a last line no wider than 50 is too short, so they are set again with a share of 180 / 2 +
// 20 = 110: five and four.
test.each<[string, Placing & WordStyle, string[], [number, number]]>([
  ['你好', {}, ['你好'], [40, 25]],
  ['你好', { lineHeight: 40 }, ['你好'], [40, 40]],
  ['你好\n再见了', {}, ['你好', '再见了'], [60, 50]],
  ['你好世界', { size: [60, 0] }, ['你好世', '界'], [60, 50]],
  ['一二三四五六七八九', { size: [160, 0] }, ['一二三四五', '六七八九'], [160, 50]],
  ['把题里“水”拖进桶', { size: [150, 0] }, ['把题里“水”', '拖进桶'], [150, 50]],
  ['蛋暖了，会怎样呢？', { size: [140, 0] }, ['蛋暖了，', '会怎样呢？'], [140, 50]],
  ['你好世界。', { size: [80, 0] }, ['你好世', '界。'], [80, 50]],
  ['快说“你好”吧', { size: [60, 0] }, ['快说', '“你', '好”吧'], [60, 75]],
  ['say hello', { size: [80, 0] }, ['say ', 'hello'], [80, 50]],
  ['abcdefghij', { size: [60, 0] }, ['abcde', 'fghij'], [60, 50]],
  ['👨‍👩‍👧👨‍👩‍👧', { size: [20, 0] }, ['👨‍👩‍👧', '👨‍👩‍👧'], [20, 50]],
])('"%s" with %o is set as %o', (text, placing, lines, size) => {
  const node = build(text, placing);
  expect(linesOf(node.get(Label)!)).toEqual(lines);
  expect([node.width, node.height]).toEqual(size);
});

test('words shrink until they fit into their box', () => {
  // Two lines are 50 high, too much for 40. The scale falls by a factor of 0.95 five times, to
  // about 0.77, where they take 38.7.
  const node = build('一二三四五六七八', { size: [80, 40] });
  const { scale, width, height, lines } = node.get(Label)!.typeset;
  expect(lines).toHaveLength(2);
  expect(width * scale).toBeLessThanOrEqual(80);
  expect(height * scale).toBeLessThanOrEqual(40);
  expect(height * scale).toBeGreaterThan(35);
});

test('a label is as large as its new words as soon as they are set', () => {
  const node = build('你');
  const twin = node.copy();
  node.get(Label)!.text = '你好啊';
  expect([node.width, twin.width]).toEqual([60, 20]);
});

test('marks colour and size parts of a rich text', () => {
  const words = richText('', '还差<color=red>三<size=40>把</size></color>钥匙</size>', { fontSize: 20 })({});
  // Each piece starts where the one before ends: 40 + 20 + 40 + 40 makes 140. The largest size
  // sets the height, 1.25 * 40, and the unpaired closing mark leaves no trace.
  const [line] = words.get(RichText)!.typeset.lines;
  expect(line.pieces.map(({ text, size, color, x }) => [text, size, color, x])).toEqual([
    ['还差', 20, undefined, 0],
    ['三', 20, 'red', 40],
    ['把', 40, 'red', 60],
    ['钥匙', 20, undefined, 100],
  ]);
  expect([words.width, words.height]).toEqual([140, 50]);
});
