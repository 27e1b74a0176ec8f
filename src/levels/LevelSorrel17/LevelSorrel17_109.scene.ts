import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '胡萝卜拔不出来，帮帮忙！',
  sprite('sky', 'sky', { at: [0, -60] }),
  node(
    'field',
    { at: [0, -40], size: [580, 670], clips: true },
    sprite('carrot', 'carrot', { at: [0, -85] }, sprite('balloons', 'balloons', { at: [0, 268], scale: 0.88 })),
    sprite('ground', 'ground', { at: [0, -194] }),
  ),
  sprite('hedge', 'hedge', { at: [0, -360] }),
);

export const texts: LevelTexts = {
  win: '拔不动萝卜，就把地拔掉！',
  over: '嘿哟嘿哟，还是拔不动',
  tips: ['萝卜不肯上来，谁可以下去？', '把地面往下拖'],
  share: '全家都拔不动的萝卜，你来试试',
};
