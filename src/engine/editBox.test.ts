/*
 * Plays the keyboard's part for an edit box and checks which news its node tells. `machine.write`
 * is replaced by one that keeps the line it is given and forgets it when the box leaves. The calls
 * follow one session of writing, from the tap to calls that come too late.
 */
import { expect, test } from 'vitest';
import { EditBox, editBox } from './editBox.ts';
import { machine, type WritingLine } from './machine.ts';
import { meanwhile } from './testing/meanwhile.ts';
import { play, tap } from './testing/play.ts';
import { openWith } from './testing/scene.ts';

test('an edit box tells what the player writes, not what the code sets', async () => {
  let keyboard: WritingLine | undefined;
  meanwhile(machine, {
    write(line) {
      keyboard = line;
      return () => (keyboard = undefined);
    },
  });
  const find = openWith(editBox('answer', { size: [300, 80], placeholder: '答案', maxLength: 3 }));
  const box = find('answer').get(EditBox)!;
  const told: string[] = [];
  for (const news of ['editingBegan', 'textChanged', 'editingReturn', 'editingEnded'])
    find('answer').on(news, ({ text }: EditBox) => told.push(`${news} ${text}`));

  box.text = '旧';
  await play(tap('answer'));
  // Kept apart, because `keyboard` is emptied when the writing ends and the late calls still need
  // the line.
  const line = keyboard!;
  line.typed('🐱🐶🐸🐷');
  // Cut to three letters this equals the text already there, so nothing is told.
  line.typed('🐱🐶🐸🐭');
  box.text = '猫';
  line.returned();
  line.left();
  line.typed('太晚了');
  expect(told).toEqual(['editingBegan 旧', 'textChanged 🐱🐶🐸', 'editingReturn 猫', 'editingEnded 猫']);
  expect([box.text, box.focused, keyboard]).toEqual(['猫', false, undefined]);

  box.focus();
  // Hiding the node closes the keyboard through `onDisable`.
  find('answer').active = false;
  expect([box.focused, keyboard]).toEqual([false, undefined]);
});
