import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帮我摘一个苹果吧！',
  sprite('canyon', 'canyon', { at: [0, -60] }),
  // What falls down is gone at the foot of the picture.
  inFrame(
    node(
      'air',
      { at: [0, 150] },
      sprite('tree2', 'tree2', { at: [226, -246] }),
      sprite('girl', 'girl', { at: [-222, -236] }),
      // Fingers feel the tree behind the cloud, so that this can be taken hold of again.
      node('tree1', { at: [34, -150], size: [470, 380], depth: -2 }),
      sprite('', 'tree1', { at: [34, -150] }),
      sprite('cloud', 'cloud', { at: [-180, 72], depth: 1 }),
      sprite('apple1', 'apple', { at: [6, -106], in: 'appleArr' }),
      sprite('apple2', 'apple', { at: [104, -140], in: 'appleArr' }),
      sprite('apple3', 'apple', { at: [200, -100], in: 'appleArr' }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '软绵绵的，一点儿没摔坏！',
  over: '悬崖深不见底，苹果也恐高',
  tips: ['苹果下面是悬崖，谁来接住它？', '把云朵拖到苹果下面，再点一下苹果'],
  share: '苹果长在悬崖边，你会怎么摘？',
};
