import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '掉毛的猫咪，见了什么就跑？',
  sprite('attic', 'attic', { at: [0, -60] }),
  sprite('wolf', 'wolf', { at: [150, -112] }),
  sprite('gun', 'gun', { at: [-185, -68] }),
  sprite('firewood', 'firewood', { at: [195, -325] }),
  sprite('lid', 'lid', { at: [-125, -290] }),
  sprite('stone', 'stone', { at: [-125, -285] }),
);

export const texts: LevelTexts = {
  win: '嗡嗡一响，猫咪跳了起来！',
  over: '猫咪抖抖身子，又下了场毛毛雨',
  tips: ['墙上的电线，一直通到哪儿？', '把大纸箱拖开，再点下面的吸尘器'],
  share: '一地的猫毛，它却满不在乎！',
};
