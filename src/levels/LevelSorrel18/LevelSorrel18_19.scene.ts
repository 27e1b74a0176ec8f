import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没忍住，放了个屁！\n怎么才能不被发现？',
  sprite('museum', 'museum', { at: [0, -60] }),
  sprite('lady', 'lady', { at: [205, -110] }),
  // Half of him stands outside in the end, also in the picture above the result.
  node(
    'room',
    { at: [0, -60], size: [640, 730], clips: true },
    sprite('boy', 'boy', { at: [12, -85] }, sprite('checkNode', 'puff', { at: [-110, -50] })),
  ),
  sprite('electricfan', 'electricfan', { at: [-215, -305] }),
  sprite('fan', 'fan', { at: [5, -335] }),
  sprite('hand', 'hand', { at: [210, -340] }),
);

export const texts: LevelTexts = {
  win: '屁留在画面外，谁也没看见',
  over: '旁边那位的鼻子动了动',
  tips: ['展厅里藏不住，画面外面呢？', '把男孩往左拖到屏幕边上，让那团气跑出画面'],
  share: '安静的美术馆里，“噗”的一声……',
};
