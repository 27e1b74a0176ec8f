import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小猫想上书架，可没有梯子',
  sprite('study', 'study', { at: [0, -60] }),
  sprite('shelf', 'shelf', { at: [190, -175] }),
  node('foot', { at: [-30, -245], size: [290, 180] }),
  sprite('phone', 'phone', { at: [-140, 105] }),
  sprite('signal', 'signal', { at: [-103, 213] }),
  sprite('cat', 'cat', { at: [-215, -305] }),
);

export const texts: LevelTexts = {
  win: '信号四格，楼梯四级！',
  over: '毛线球高高在上，气得猫挠墙',
  tips: ['手机屏幕上，什么东西像楼梯？', '把手机右上角的信号格拖到书架旁边'],
  share: '毛线球在书架顶上，小猫急得直叫！',
};
