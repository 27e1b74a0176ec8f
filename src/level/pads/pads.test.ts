import { expect, test } from 'vitest';
import { AudioManager } from '../../core/AudioManager.ts';
import { EditBox } from '../../engine/editBox.ts';
import { Label } from '../../engine/label.ts';
import { drag, hold, inTurn, type Move, play, tap, type, wait } from '../../engine/testing/play.ts';
import { placeOf } from '../mechanics/acts.ts';
import { visit } from '../testing/visit.ts';
import { ask, Keypad, level as levelWith, NumberPad, right, TypedAnswer } from '../words.ts';
import { keypad } from './Keypad.ts';
import { numberPad } from './NumberPad.ts';
import { numberIn } from './numberIn.ts';
import { typedAnswer } from './TypedAnswer.ts';

const { Instance, AudioName } = AudioManager;

const press = (...keys: string[]) => inTurn(...keys.map(key => tap(key)));

test('a number pad counts down without end and up to its most, and is deaf before the level asks and after the win', async () => {
  for (const [levelName, cleared, heard, asked] of [
    ['LevelSorrel17_1', 0, '', 'tick win(2)'],
    ['LevelPell8_1', 10, 'click', 'click tick win(2)'],
  ] as const) {
    const { level, told } = await visit(
      levelWith({ pad: NumberPad }),
      numberPad('pad', { start: 10, cleared, most: 11 }),
    );
    level.levelName = levelName;
    await play(press('add', 'ok'));
    expect([level.pad.entry, told()]).toEqual(['10', '']);
    ask(level.pad, -1, spot => right(spot, 2));
    await play(press('add', 'add'));
    expect([level.pad.entry, told()]).toEqual(['11', 'click click']);
    await play(press('clear'));
    expect([level.pad.entry, told()]).toEqual([`${cleared}`, heard]);
    level.pad.entry = '0';
    await play(press('sub', 'ok'));
    expect([level.pad.entry, told()]).toEqual(['-1', `click ${asked}`]);
    await play(press('ok', 'add', 'clear'));
    expect([level.pad.entry, told()]).toEqual(['-1', '']);
  }
});

test('a key that is held counts on until the finger leaves it, and by one when it is only tapped slowly', async () => {
  const { level } = await visit(levelWith({ pad: NumberPad }), numberPad('pad'));
  ask(level.pad, 50, right);
  const counted = async (...moves: Move[]) => {
    await play(...moves, wait(0.5));
    return Number(level.pad.entry);
  };
  expect(await counted(hold('add', 0.4))).toBe(1);
  expect(await counted(hold('add', 1.45))).toBe(11);
  expect(await counted(hold('sub', 0.95))).toBe(6);
  expect(await counted(drag('add', [0, -150], 2))).toBeLessThan(12);
});

test.each([
  [{}, ['key0', 'key3', 'key7'], '37', ''],
  [{}, ['key1', 'key2', 'key3', 'key4', 'key5', 'key6'], '12345', ''],
  [{}, ['key4', 'clear'], '0', ''],
  [{}, ['key1', 'ok'], '1', 'puzzled lose'],
  [{}, ['key2', 'ok', 'key1', 'key3', 'ok'], '13', 'puzzled lose tick win'],
  [{ takesBack: true }, ['key1', 'key3', 'key7', 'back'], '13', ''],
  [{ takesBack: true }, ['key1', 'back', 'back'], '0', ''],
  [{ keys: '12345678', last: '90' }, ['key8', 'key9', 'key0'], '890', ''],
  [{ empty: '请输入密码', forgets: 0 }, ['key1', 'ok'], '请输入密码', 'puzzled lose'],
  [{ empty: '请输入密码', forgets: 0 }, ['key1', 'key3', 'ok'], '13', 'tick win'],
])('a keypad like %j: %j', async (typing, keys, shown, says) => {
  const { level, told } = await visit(levelWith({ keypad: Keypad }), keypad('keypad', typing));
  ask(level.keypad, '13', right);
  await play(press(...keys), wait(0.05));
  expect([level.keypad.entry, told()]).toEqual([shown, says]);
});

test('a secret code is judged with its last letter, and after a wrong one the next key begins anew', async () => {
  const typing = { longest: 2, hasty: true, secret: true, marksLine: true, forgets: 0.7 };
  const { level, told, marks } = await visit(levelWith({ lock: Keypad }), keypad('lock', typing));
  const line = () => level.lock.node.getBelow(Label)!;
  expect([level.lock.entry, line().text]).toEqual(['', '○○']);
  ask(level.lock, '00', right);
  await play(press('key0', 'key1'));
  expect([told(), level.lock.entry, line().text]).toEqual(['puzzled lose', '01', '●●']);
  expect(Instance.playEffectWX, 'each key has its tone').toHaveBeenLastCalledWith(AudioName.lose);
  await play(wait(0.7));
  expect(level.lock.entry).toBe('');
  await play(press('key1', 'key0', 'key0', 'key0'));
  expect([told(), line().text]).toEqual(['puzzled lose tick win', '●●']);
  expect(marks[0]).toEqual(placeOf(line().node));
});

test('a wrong code may do something all the same', async () => {
  const { level, told, tell } = await visit(levelWith({ lock: Keypad }), keypad('lock', { empty: '' }));
  ask(level.lock, '0499', right, { '070': () => tell('ghost') });
  await play(press('key0', 'key7', 'key0', 'ok', 'clear', 'key7', 'key0', 'ok', 'clear'));
  expect(told()).toBe('puzzled lose ghost puzzled lose');
  await play(press('key0', 'key4', 'key9', 'key9', 'ok'));
  expect(told()).toBe('tick win');
});

test('an answer is typed; a wrong one is soon wiped away', async () => {
  const { level, told, marks } = await visit(levelWith({ answer: TypedAnswer }), typedAnswer('answer'));
  const write = (text: string) => {
    level.answer.node.getBelow(EditBox)!.text = text;
    return play(press('ok'));
  };
  ask(level.answer, 45, right);
  await write('54');
  expect([level.answer.entry, told()]).toEqual(['54', 'puzzled lose']);
  await play(wait(0.3));
  expect(level.answer.entry).toBe('');
  await write('45');
  expect(told()).toBe('tick win');
  expect(marks[0]).toEqual(marks[1]);
});

test.each([
  [45, '　４５'],
  ['280917', '２８０９１７ '],
  ['救命', ' 救命 ！'],
])('%s may be typed as "%s"', async (answer, typed) => {
  const { level, told } = await visit(levelWith({ answer: TypedAnswer }), typedAnswer('answer'));
  ask(level.answer, answer, right);
  level.answer.node.getBelow(EditBox)!.text = typed;
  await play(press('ok'));
  expect(told()).toBe('tick win');
});

test('Enter hands in a right answer, and only puts the keyboard away below a wrong one', async () => {
  const { level, told } = await visit(levelWith({ answer: TypedAnswer }), typedAnswer('answer'));
  ask(level.answer, 45, right);
  await play(type('editBox', '54'));
  expect([level.answer.entry, told()]).toEqual(['54', '']);
  await play(type('editBox', '45'));
  expect(told()).toBe('tick win');
});

test.each<[number, string[]]>([
  [45, ['45.0', '四十五', '45只', '45度角', '四十五 度']],
  [410, ['四百一十', '四百一', '四一零', '410元', '4百1']],
  [401, ['四百零一', '四〇一']],
  [520, ['五百二', '五百二十个']],
  [10, ['十', '十盒', '一十']],
  [2, ['两个']],
  [1015, ['一千零十五', '一千零一十五']],
  [15_000, ['一万五', '1.5万', '一万五千元']],
  [80_812, ['八万零八百一十二', '八〇八一二']],
  [10_000, ['一万', '1万']],
  [120_000_003, ['一亿两千万零三']],
  [Number.NaN, ['', '0x2D', '4和5', '四和五', '很多']],
])('%d may be written in many ways', (number, ways) => {
  expect(ways.map(numberIn)).toEqual(ways.map(() => number));
});
