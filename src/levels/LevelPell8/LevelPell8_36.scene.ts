import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '天黑了，快把灯打开',
  node(
    'panel',
    {},
    sprite('', 'dark', { at: [0, -60] }),
    sprite('lamp_1', 'lamp_1', { at: [0, 165] }, node('shade', { at: [0, -35], size: [190, 150] })),
    sprite('lamp_2', 'lamp_2', { at: [0, -60], active: false }),
    sprite('socket', 'socket_1', { at: [400, 20] }),
    sprite('verb', 'verb', { at: [-130, -332] }),
    sprite('feather_duster', 'feather_duster', { at: [110, -332] }),
  ),
);

export const texts: LevelTexts = {
  win: '亮啦！开关原来躲在那边',
  over: '他挥了挥手，自己都没看见',
  tips: ['灯的电线通到哪里去了？', '把画面往左拖，再点右边的开关'],
  share: '屋里黑漆漆的，开关到底在哪儿？',
};
