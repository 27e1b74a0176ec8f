/** What nobody should have to read as a name, written without blanks and signs. */
const words = [
  '傻逼',
  '煞笔',
  '操你',
  '草你',
  '他妈的',
  '你妈的',
  '妈逼',
  '混蛋',
  '王八蛋',
  '狗日',
  '贱人',
  '婊子',
  '去死',
  '滚蛋',
  'fuck',
  'shit',
  'bitch',
];

export function isHarmless(text: string) {
  const plain = text.toLowerCase().replace(/[\s\p{P}\p{S}]/gu, '');
  return !words.some(word => plain.includes(word));
}
