import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '这只蚊子太烦人，拍它！',
  sprite('camp', 'bedroom', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-20, -174] }),
  sprite('mosquito', 'mosquito1', { at: [-150, 60] }),
);

export const texts: LevelTexts = {
  win: '眼冒金星，它飞不动啦',
  over: '嗡——想打我？再练练',
  tips: ['它飞来飞去，翅膀会不会累？', '别泄气，追着蚊子点，点中五下'],
  share: '灯都亮到半夜了，蚊子还是拍不着！',
};
