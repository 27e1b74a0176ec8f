import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '漂流瓶里装样东西，让他得救！',
  sprite('', 'sea', { at: [0, -60] }),
  sprite('ship', 'ship', { at: [120, 130] }),
  sprite('', 'island', { at: [0, -190] }),
  sprite('role', 'role', { at: [-36, -110] }),
  sprite('bottle', 'bottle', { at: [112, -135] }),
  sprite('stone', 'stone', { at: [-215, -345] }),
  sprite('paper', 'paper', { at: [-75, -345] }),
  sprite('ring', 'ring', { at: [70, -345] }),
  sprite('money', 'money', { at: [210, -340] }),
);

export const texts: LevelTexts = {
  win: '一见到钱，船长立刻掉头！',
  over: '海鸥来打过招呼，船还没拐弯',
  tips: ['船长心里在想什么？', '把钱袋拖进瓶子里'],
  share: '漂流瓶里装求救信？难怪没人来！',
};
