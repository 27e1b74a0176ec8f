import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大象太重了，他怎么过桥？',
  sprite('gorge', 'gorge', { at: [0, -60] }),
  sprite('bridge', 'bridge', { at: [0, -112] }),
  sprite('precipice_1', 'precipice', { at: [-200, -248] }),
  sprite('precipice_2', 'precipice', { at: [200, -248], scale: [-1, 1] }),
  // From here the man walks off.
  node('collider', { at: [-150, -14] }),
  sprite(
    'elephant',
    'elephant',
    { at: [-192, -6] },
    sprite('parachute', 'parachute', { at: [-8, 196], active: false }),
    sprite('role', 'role_1', { at: [-28, 40] }),
  ),
);

export const texts: LevelTexts = {
  win: '人过去了，大象歇会儿',
  over: '小桥直喊：大象，您留步！',
  tips: ['桥经不起大象，一个人走呢？', '把人从大象背上拖下来，拖到桥上，让他自己走过去'],
  share: '骑着大象过小桥？你可得想清楚！',
};
