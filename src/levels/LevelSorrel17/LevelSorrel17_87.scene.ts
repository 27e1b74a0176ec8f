import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '打开保险柜，看看藏了什么',
  sprite('wall', 'wall', { at: [0, -60] }),
  inFrame(
    sprite('box', 'box', { at: [-55, -80] }),
    sprite('door', 'door', { at: [-55, -80] }, sprite('handle', 'handle')),
  ),
);

export const texts: LevelTexts = {
  win: '原来是猫咪的秘密卧室！',
  over: '柜子里好像有谁在说梦话',
  tips: ['把手点一下就转，门一定是拉开的吗？', '点一下把手，再把柜门往右拖'],
  share: '这个保险柜，你打得开吗？',
};
