/** Two signs that make a flag, or one with all that clings to it: accents, a colour of skin, what it is joined to. */
const LETTER = /\p{RI}{2}|.(?:\u200d\p{ExtPict}|[\p{M}\p{EMod}\p{Cf}])*/gsu;

/** What a reader takes for one letter each: an emoji may be made of many signs. */
export const lettersOf = (text: string): string[] => text.match(LETTER) ?? [];
