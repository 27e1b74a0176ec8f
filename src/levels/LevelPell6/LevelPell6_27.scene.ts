import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '开着灯睡不着，快关灯！',
  sprite('room', 'room', { at: [0, -60] }),
  inFrame(
    sprite('light', 'light', { at: [0, -141] }),
    sprite('bulb', 'bulb1', { at: [0, 165] }, node('cord', { at: [42, -182], size: [90, 150] })),
  ),
);

export const texts: LevelTexts = {
  win: '咔嗒一声，爷爷睡着啦！',
  over: '爷爷数羊，羊都戴着墨镜',
  tips: ['墙上没有开关，灯上垂下来的是什么？', '把灯往下拖'],
  share: '爷爷困得直打哈欠，灯的开关却找不到',
};
