import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '爸爸又要去加班，快留住他',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [55, -165] }),
  sprite('boy', 'boy', { at: [210, -165] }),
  sprite('table', 'table', { at: [130, -285] }),
  inFrame(sprite('tablecloth', 'tablecloth', { at: [130, -285] })),
  sprite('man', 'man1', { at: [-155, -185] }, node('manCheckNode', { at: [0, -118], size: [160, 120] })),
);

export const texts: LevelTexts = {
  win: '痒得走不动，留下来玩吧！',
  over: '爸爸的皮鞋，已经朝着门口',
  tips: ['墙上的画里，爸爸哪儿最怕痒？', '快速连点五下爸爸的膝盖，挠他痒痒'],
  share: '拉也拉不住，怎么让爸爸留在家？',
};
