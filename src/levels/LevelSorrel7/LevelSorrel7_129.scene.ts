import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小怪想清静：躲开粉丝和镜头！',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite('zombies', 'zombies', { at: [0, 100] }),
  sprite('wall', 'wall', { at: [0, -60] }),
  sprite('base', 'tent', { at: [-140, -280] }, node('boyCheckNode', { at: [0, -26], size: [130, 150] })),
  sprite('camera1', 'camera1', { at: [185, -250] }),
  sprite('monster', 'monster', { at: [10, -130] }),
  sprite('blackLayer', 'flash', { at: [0, -60], active: false }),
);

export const texts: LevelTexts = {
  win: '粉丝找不着，镜头也散了架！',
  over: '当明星真累，小怪想改行',
  tips: ['哪儿能躲开粉丝？摄像机为什么怕人敲？', '把小怪拖进帐篷，再快速连点五下摄像机'],
  share: '红遍森林的小怪，上哪儿才能清静？',
};
