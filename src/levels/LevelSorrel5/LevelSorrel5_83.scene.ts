import { row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const photo = (index: 1 | 2, x: number) =>
  sprite(`frame${index}`, 'frame', { at: [x, 85], scale: 0.96 }, sprite(`man${index}`, 'man', { at: [0, -60] }));

export default levelScene(
  '两张照片有几处不同？指出来！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('tail', 'tail', { at: [0, -142] }),
  photo(1, -139),
  photo(2, 139),
  sprite('hand', 'hand1', { at: [0, -42], active: false }, sprite('circle', 'circle', { at: [0, 31], active: false })),
  sprite('squeak', 'squeak', { at: [0, -215], active: false }),
  ...row(4, 138, (x, index) => sprite(`bt${index}`, 'bt', { at: [x, -330], in: 'btArr' }, caption(`${index + 2}处`))),
);

export const texts: LevelTexts = {
  win: '就这一处：多了只小老鼠的爪子！',
  over: '大叔被看得不好意思了',
  tips: ['照片后面有动静，敲敲看？', '快速连点五下照片，再点冒出来的爪子'],
  share: '两张照片一模一样，真的吗？',
};
