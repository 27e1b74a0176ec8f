import { button, methodsOf } from '../../engine/button.ts';
import { TouchKeeper } from '../../engine/panel.ts';
import { node, row } from '../../engine/plan.ts';
import { AREA } from '../../engine/scenes.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import type { LevelSorrel16_6 } from './LevelSorrel16_6.ts';

const its = methodsOf<LevelSorrel16_6>();

const face = (name: string, x: number, y: number, rotation: number) =>
  sprite(name, name, { at: [x, y], rotation, in: 'faceArr' });

export default levelScene(
  '哪张脸在难过？',
  sprite('wall', 'wall', { at: [0, -60] }),
  ...row(3, 76, x => sprite('', 'heartBG', { at: [x, 256] })),
  ...row(3, 76, x => sprite('', 'heart', { at: [x, 256], in: 'heartArr' })),
  face('face1', -138, 78, -3),
  face('face2', 138, 72, 2),
  face('face3', -138, -222, 2),
  face('face4', 138, -226, -3),
  node(
    'losePanel',
    { size: [AREA.width, AREA.height], active: false, with: () => [new TouchKeeper()] },
    sprite('common_frame', 'common_frame', { at: [0, -60] }),
    button('icon', its.onClickRightIcon, { picture: 'sad', at: [0, -15] }),
    button(
      'traitFunction',
      its.onClickReturen,
      { picture: 'btn', at: [0, -220] },
      caption('重玩', { fontSize: 42, color: '#fff' }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '别难过啦，给你揉揉！',
  over: '四个人互相打听：谁难过了？',
  tips: ['四个人都不难过，猜错了会是谁难过？', '点错三次，再点失败画面上那张难过的脸'],
  share: '四个人四种表情，谁是真难过？',
};
