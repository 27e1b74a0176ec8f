/*
 * Joins letters of one or many signs into one string and expects them back, parted at the same
 * places.
 */
import { expect, test } from 'vitest';
import { lettersOf } from './letters.ts';

test('letters are what a reader takes for one each', () => {
  const letters = ['字', 'a', '\n', 'e\u0301', '🐱', '👍🏽', '❤️', '1️⃣', '👩‍👩‍👧', '🏳️‍🌈', '🇨🇳', '🇫🇷', '🏴󠁧󠁢󠁳󠁣󠁴󠁿'];
  expect(lettersOf(letters.join(''))).toEqual(letters);
  expect(lettersOf('')).toEqual([]);
});
