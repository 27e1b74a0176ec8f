import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让孙女扑到爷爷怀里',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('chair', 'chair', { at: [20, -288] }),
  sprite('man1', 'man1', { at: [-170, -130] }, node('headCheckNode_1', { at: [0, 95], size: [130, 140] })),
  sprite('fire', 'fire', { at: [-170, 130], active: false }),
  sprite('man2', 'man2', { at: [205, -122] }, node('headCheckNode_2', { at: [0, 76], size: [130, 140] })),
  sprite('girl', 'girl1', { at: [25, -173] }),
  sprite('pumpkin', 'pumpkin1', { at: [215, -326] }),
);

export const texts: LevelTexts = {
  win: '还是爷爷的怀里最安全！',
  over: '爷爷的怀里，只扑来一阵风',
  tips: ['孙女看书入了迷，怎么吓她一跳？', '把南瓜灯拖到哥哥头上，再点一下南瓜灯'],
  share: '爷爷等一个拥抱，等了半天啦！',
};
