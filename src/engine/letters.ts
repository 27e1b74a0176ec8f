/**
 * What a reader takes for one letter: two signs that make a flag, or one with all that clings to it, such as accents, a
 * colour of skin, and what it is joined to. An emoji may be made of many signs.
 */
export const LETTER = String.raw`(?:\p{RI}{2}|.(?:\u200d\p{ExtPict}|[\p{M}\p{EMod}\p{Cf}])*)`;

const letters = new RegExp(LETTER, 'gsu');

export const lettersOf = (text: string): string[] => text.match(letters) ?? [];
