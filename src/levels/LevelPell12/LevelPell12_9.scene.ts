import { mask } from '../../engine/mask.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '变成一半天使，一半小恶魔',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('mirror', 'mirror', { at: [0, -60] }),
  mask('mask_1', { size: [420, 460], at: [0, -60] }, sprite('girl_1', 'girl_1')),
  mask('mask_2', { picture: 'hole', shape: 'box', at: [-442, -60] }, sprite('girl_2', 'girl_2', { at: [442, 0] })),
  mask('mask_3', { picture: 'hole', shape: 'box', at: [442, -60] }, sprite('girl_3', 'girl_3', { at: [-442, 0] })),
  sprite('line_1', 'line_1', { at: [232, -60], leastGrip: 90 }),
  sprite('line_2', 'line_2', { at: [-232, -60], leastGrip: 90 }),
);

export const texts: LevelTexts = {
  win: '左边天使，右边小恶魔！',
  over: '乖和坏正忙着抢地盘',
  tips: ['左右两根杆子，各藏着谁的脸？', '把右边的杆子拖到正中间'],
  share: '她又乖又调皮，一张脸怎么画？',
};
