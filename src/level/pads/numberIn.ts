const DIGITS = '〇一二三四五六七八九';
const UNITS: Record<string, number> = { 十: 10, 百: 100, 千: 1000 };

/** 十六, 四百一十, or digit by digit 四一〇. */
function spoken(words: string) {
  let sum = 0;
  let digits = 0;
  for (const word of words) {
    const unit = UNITS[word];
    if (unit) sum += (digits || 1) * unit;
    digits = unit ? 0 : 10 * digits + DIGITS.indexOf(word);
  }
  return sum + digits;
}

/** The number that somebody has typed, in digits or in words, and maybe with what he has counted: 10, 十, 10盒. */
export function numberIn(text: string) {
  const plain = text.normalize('NFKC').replace(/零/g, '〇').replace(/两/g, '二').trim();
  const [, digits, words] = /^(?:([-+\d.]+)|([〇一二三四五六七八九十百千]+))\s*\D*$/.exec(plain) ?? [];
  return words ? spoken(words) : Number(digits);
}
