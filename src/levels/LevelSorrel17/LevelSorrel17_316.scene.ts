import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小鱼等不及了，快把鱼缸接满',
  sprite('cellar', 'cellar', { at: [0, -60] }),
  sprite('water', 'water', { at: [65, -85], active: false }),
  sprite('drop', 'drop', { at: [65, -25], active: false }),
  sprite('bucket', 'bucket1', { at: [65, -245] }),
  sprite('tube', 'tube', { at: [-85, 175] }),
  sprite('checkNode', 'spout', { at: [65, 34] }),
);

export const texts: LevelTexts = {
  win: '出水口掉下来，哗啦啦！',
  over: '嘀嗒……嘀嗒……明年就满了',
  tips: ['出水口裂了，胶布还粘得住吗？', '快速连点五下出水口'],
  share: '水龙头只滴水，怎么快点接满？',
};
