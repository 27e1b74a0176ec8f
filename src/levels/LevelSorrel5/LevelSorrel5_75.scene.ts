import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '手机快没电了，快充电！',
  node(
    'mainLayer',
    {},
    // It runs on beyond the right edge of the screen.
    sprite('room', 'room', { at: [180, -60] }),
    sprite('socket', 'socket', { at: [195, 161] }),
    sprite('cable', 'cable1', { at: [250, -100] }),
    sprite('plug', 'plug', { at: [430, -215] }),
    sprite(
      'phone',
      'phone',
      { at: [-115, -60] },
      keypad('password', { at: [0, -70], scale: 0.72, longest: 6, hasty: true, secret: true, forgets: 0.7 }),
      sprite('icon', 'icon', { at: [0, 225], active: false }),
      sprite('role', 'role', { at: [0, -60], active: false }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '插头插好，开始充电！',
  over: '手机只剩一口气，说话都省着',
  tips: ['充电线的另一头，插好了吗？', '把画面往左拖，再点一下插头'],
  share: '手机只剩1%的电，怎么办？',
};
