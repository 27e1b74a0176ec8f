const DIGITS = '〇一二三四五六七八九';
const UNITS: Record<string, number> = { 亿: 100_000_000, 万: 10_000, 千: 1000, 百: 100, 十: 10 };

/** 4百1十; 4百1, which is short for that; or 410. */
function spoken(words: string): number {
  const unit = Object.keys(UNITS).find(each => words.includes(each));
  if (!unit) return Number(words);
  const at = words.indexOf(unit);
  const [many, rest] = [words.slice(0, at), words.slice(at + 1)];
  const isShort = /^[1-9]$/.test(rest);
  return (spoken(many) || 1) * UNITS[unit] + spoken(rest) * (isShort ? UNITS[unit] / 10 : 1);
}

/** The number that somebody has typed, in digits or in words, and maybe with what he has counted: 10, 十, 10盒. */
export function numberIn(text: string) {
  const inDigits = text
    .replace(/零/g, '〇')
    .replace(/两/g, '二')
    .replace(new RegExp(`[${DIGITS}]`, 'g'), word => `${DIGITS.indexOf(word)}`);
  const [, number] = /^([-+\d.十百千万亿]+)[^\d十百千万亿]*$/.exec(inDigits) ?? [];
  return number ? spoken(number) : Number.NaN;
}
