import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '打开这个魔法衣柜',
  sprite('', 'bedroom', { at: [0, -60] }),
  sprite('', 'inside', { at: [133, -52] }),
  sprite('wardrobe1', 'wardrobe1', { at: [-13, -52] }),
  // Where the door goes it can't be seen: into the wall.
  node('MaskNode', { at: [133, -52], size: [146, 430], clips: true }, sprite('wardrobe2', 'wardrobe2')),
  sprite('', 'frame', { at: [60, -52] }),
  sprite('', 'toys', { at: [-30, -262] }),
  sprite('child', 'child', { at: [-196, -246] }),
);

export const texts: LevelTexts = {
  win: '哇，里面装着整片星空！',
  over: '衣柜一声不吭，假装没人在家',
  tips: ['每扇门都是往外开的吗？', '在右边的柜门上往右一划'],
  share: '魔法衣柜里到底装着什么？',
};
