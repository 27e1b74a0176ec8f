import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '30度的角，放大三倍是几度？',
  sprite('paper', 'paper', { at: [0, -60] }),
  sprite('magnifying_glass', 'magnifying_glass', { at: [72, -44], size: [390, 390] }),
  typedAnswer('textNum', { at: [0, -346], maxLength: 6, keeps: true }),
);

export const texts: LevelTexts = {
  win: '再放大也是30度！',
  over: '瓢虫量得腿都劈叉了',
  tips: ['边变长了，角的开口变大了吗？', '放大镜只放大图形，角度不变，输入30'],
  share: '放大镜下面，角也会变大吗？',
};
