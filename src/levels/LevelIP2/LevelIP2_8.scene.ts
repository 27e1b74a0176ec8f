import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '画成这样，猪妈妈都认不出她了',
  sprite('market', 'market', { at: [0, -60] }),
  sprite('mother', 'mother', { at: [165, -195] }),
  sprite('pig', 'pig', { at: [-125, -255] }, sprite('face', 'face')),
);

export const texts: LevelTexts = {
  win: '颜料一擦，原来是自家宝贝！',
  over: '猪妈妈愣住：我家没养熊猫呀',
  tips: ['熊猫的尾巴会打卷吗？', '用手指来回擦小熊猫，把颜料擦干净'],
  share: '妈妈来接孩子，孩子却变了样',
};
