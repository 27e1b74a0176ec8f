import { beforeEach, expect, test, vi } from 'vitest';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { events } from '../../engine/events.ts';
import { Label } from '../../engine/label.ts';
import { nodeAt } from '../../engine/scenes.ts';
import { play, tap, type, wait } from '../../engine/testing/play.ts';
import { type Host, useHost } from '../../host/host.ts';
import { quietHost } from '../../host/quiet.ts';
import { Level } from '../Level.ts';
import { visit } from '../testing/visit.ts';
import { customTextManager, nameTag } from './CustomTextManager.ts';

const { Instance: online } = OnlineConfig;
const toast = vi.fn();
const heard = vi.fn();
events.on('CustomText', heard);

const boxes = [-190, 0, 190].map((x): [number, number] => [x, -70]);

/** Opens a story, and writes these names into its boxes. */
async function begin(names: string[], host: Partial<Host> = {}) {
  useHost(quietHost({ toast, ...host }));
  const people = ['B', 'A'].map(letter => nameTag(letter, [0, 0]));
  const { level } = await visit(Level, ...people, customTextManager({ icons: {} }));
  level.startRecord = vi.fn();
  await play(wait(0.3));
  for (const [index, name] of names.entries()) if (name) await play(type(boxes[index], name));
  return level;
}

beforeEach(() => {
  for (const spy of [toast, heard]) spy.mockClear();
  online.detectContentSecurityStrict = true;
});

const offended: Host['checkTexts'] = (texts, answers) =>
  answers.success?.({ errMsg: '', securities: texts.map(text => !text.startsWith('坏')) });
const failed: Host['checkTexts'] = (_, answers) => answers.fail?.({ errMsg: '' });

interface Case {
  names: string[];
  host?: Partial<Host>;
  strict?: boolean;
  told?: string[];
  notice?: string;
}

test.each<[string, Case]>([
  ['empty ones get letters', { names: ['', '小明'], told: ['A', '小明', 'C'] }],
  ['long ones are cut between letters', { names: ['👨‍👩‍👧🇨🇳小明明明'], told: ['👨‍👩‍👧🇨🇳小明明', 'B', 'C'] }],
  ['there should be one', { names: [], notice: '未输入自定义内容' }],
  ['elsewhere there need not', { names: [], host: { kind: 'wechat' }, told: ['A', 'B', 'C'] }],
  [
    'offensive ones are told',
    { names: ['坏1', '好', '坏2'], host: { checkTexts: offended }, notice: '存在违规文字：\n"坏1\n坏2\n"' },
  ],
  ['nobody can look them over', { names: ['小明'], host: { checkTexts: failed }, notice: '网络异常，请稍后重试' }],
  ['unseen ones are short', { names: ['小明明'], strict: false, notice: '角色名字不能超过两个字' }],
  ['an emoji is one letter', { names: ['👨‍👩‍👧🎈'], strict: false, told: ['👨‍👩‍👧🎈', 'B', 'C'] }],
])('names: %s', async (_, { names, host, strict = true, told, notice }) => {
  online.detectContentSecurityStrict = strict;
  const level = await begin(names, host);
  await play(tap('customStart'), wait(0.3));
  expect(heard.mock.calls).toEqual(told ? [[told]] : []);
  const [second, first] = level.node.children.map(person => person.get(Label)?.text);
  expect([first, second]).toEqual(told?.slice(0, 2) ?? ['A', 'B']);
  expect(toast.mock.lastCall?.[0]).toBe(notice);
  expect(nodeAt('CustomTextLayer')!.active).toBe(!told);
  expect(level.startRecord).toHaveBeenCalledTimes(told ? 1 : 0);
});

test('a check that never answers fails after a while, and names can be tried again', async () => {
  const checkTexts = vi.fn<Host['checkTexts']>();
  const level = await begin(['小明'], { checkTexts });
  vi.useFakeTimers();
  await play(tap('customStart'), tap('customStart'));
  expect(checkTexts).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(10_000);
  vi.useRealTimers();
  await play(wait(0.1));
  expect(toast.mock.lastCall?.[0]).toBe('网络异常，请稍后重试');
  const [texts, late] = checkTexts.mock.lastCall!;
  offended(texts, late);

  await play(tap('customStart'), tap('directStart'), wait(0.3));
  offended(...checkTexts.mock.lastCall!);
  expect(checkTexts).toHaveBeenCalledTimes(2);
  expect(heard).not.toHaveBeenCalled();
  expect([nodeAt('CustomTextLayer')!.active, vi.mocked(level.startRecord).mock.calls.length]).toEqual([false, 1]);
});
