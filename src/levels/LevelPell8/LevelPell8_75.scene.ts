import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '两个骰子，摇出12点就赢！',
  sprite('', 'game', { at: [0, -60] }),
  sprite('plane', 'plane', { at: [0, -246] }),
  sprite('box_1', 'box_6', { at: [-100, -60], scale: 0.88 }),
  sprite('box_2', 'box_3', { at: [100, -60], scale: 0.88 }),
);

export const texts: LevelTexts = {
  win: '两个六，12点到家啦！',
  over: '飞机发动了，就差那么几点',
  tips: ['已经是六点的骰子，还用再转吗？', '按住六点别松手，同时摇几下手机'],
  share: '一把定输赢，两个骰子都得是六！',
};
