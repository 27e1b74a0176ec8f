import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他在她的画上乱按手印，帮帮她',
  sprite('classroom', 'classroom', { at: [0, -60] }),
  node('painting', { at: [10, 63], size: [280, 290] }),
  sprite('hand', 'hand', { at: [-35, 45], active: false }),
  inFrame(sprite('boy', 'boy1', { at: [-170, -170] })),
  sprite('phone', 'phone', { at: [-30, -340] }),
  sprite('knife', 'knife', { at: [-170, -347] }),
  sprite('girl', 'girl1', { at: [165, -370], anchor: [0.5, 0], scale: 0.5 }),
  node('arrow', { at: [222, -66], size: [60, 190] }),
  node('girlNode', { at: [165, -270], size: [220, 250] }),
);

export const texts: LevelTexts = {
  win: '现在她更高，他不敢捣乱啦！',
  over: '他晃着蓝手掌，还没玩够',
  tips: ['她在画里把自己画成什么样？', '两根手指把小女孩放大，像放大照片那样'],
  share: '有人在她的画上捣乱，怎么办？',
};
