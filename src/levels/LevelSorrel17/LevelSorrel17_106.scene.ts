import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小伙子快冻僵了，帮他暖和暖和',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('man', 'man1', { at: [-165, -85] }),
  sprite('coat', 'coat1', { at: [125, 110] }),
  sprite('sheep', 'sheep1', { at: [140, -175] }),
  sprite('scissors', 'scissors', { at: [-130, -345] }),
  sprite('wool', 'wool', { at: [70, -345], active: false }),
);

export const texts: LevelTexts = {
  win: '羊毛大衣，暖到心窝里！',
  over: '他搓着手：还不够暖和呢',
  tips: ['单衣太薄了，谁身上的毛最厚？', '剪刀拖给羊，羊毛拖到外套上，外套拖给他'],
  share: '大雪天，他只有一件薄外套！',
};
