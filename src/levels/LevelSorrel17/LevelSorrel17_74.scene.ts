import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她什么都看不清，帮她找七星瓢虫',
  sprite('greenhouse', 'greenhouse', { at: [0, -60] }),
  sprite('board', 'board', { at: [150, 176] }),
  sprite('girl', 'girl', { at: [-164, -80] }, node('checkNode', { at: [-3, 62], size: [120, 60] })),
  sprite('plant', 'plant', { at: [166, -96] }),
  sprite('coccinella', 'coccinella', { at: [128, -24] }),
  sprite('glasses', 'glasses', { at: [20, -338] }),
  sprite('books', 'books', { at: [0, -330] }),
);

export const texts: LevelTexts = {
  win: '一二三……正好七颗星！',
  over: '瓢虫急得直跺脚，六只脚一起跺',
  tips: ['她近视，眼镜放哪儿了？挪挪书看', '把书往左拖开，把眼镜拖给她，再点瓢虫'],
  share: '七星瓢虫藏在哪里？',
};
