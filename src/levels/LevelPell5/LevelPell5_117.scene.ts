import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁的力气最大？',
  sprite('', 'field', { at: [0, -60] }),
  sprite(
    'role',
    'rope',
    { at: [0, -150], anchor: [0.5, 0.5] },
    sprite('', 'role_1', { at: [-45, 0] }),
    sprite('', 'role_2', { at: [-420, 0] }),
    sprite('', 'role_3', { at: [190, 0] }),
  ),
);

export const texts: LevelTexts = {
  win: '绳子那头是个大力士！',
  over: '使出吃奶的劲，绳子一动不动',
  tips: ['他们两个在和谁拔河呢？', '把画面往右拖，点绳子那头的大力士'],
  share: '两个人一起拔河，怎么还是拉不动？',
};
