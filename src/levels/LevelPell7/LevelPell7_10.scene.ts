import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '敲敲看，哪座是豆腐做的？',
  sprite('valley', 'valley', { at: [0, -60] }),
  sprite('bigben', 'bigben', { at: [-195, 85] }),
  sprite('pisa', 'pisa', { at: [-40, 92] }),
  sprite('shrine', 'shrine', { at: [190, 55] }),
  sprite('house', 'house', { at: [-196, -310] }),
  sprite('bigben1', 'bigben1', { at: [10, -140] }),
);

export const texts: LevelTexts = {
  win: '扑通！满河都是嫩豆腐块',
  over: '座座都说硬邦邦，谁在嘴硬？',
  tips: ['豆腐是什么颜色的？', '快速连点三下白白的石桥'],
  share: '这座小镇里，藏着一大块嫩豆腐！',
};
