import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '螳螂拳太厉害，打不过怎么办？',
  sprite('yard', 'yard', { at: [0, -60] }),
  sprite('ground', 'ground', { at: [0, -346] }),
  sprite('wood', 'wood', { at: [-10, -215] }),
  sprite('boy', 'boy', { at: [-176, -220] }),
  sprite('mantis', 'mantis', { at: [142, -190] }, node('checkNode', { size: [150, 220] })),
  sprite('bird', 'bird', { at: [-176, 148] }),
);

export const texts: LevelTexts = {
  win: '黄雀一到，螳螂大侠溜了！',
  over: '嘿哈！螳螂拳还是天下第一',
  tips: ['螳螂捕蝉，后面是谁？', '把树上的黄雀拖给螳螂'],
  share: '螳螂拳太强，谁能赢它？',
};
