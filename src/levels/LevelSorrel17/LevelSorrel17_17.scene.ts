import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '快把孩子从鲨鱼嘴边救走！',
  sprite('sky', 'sky', { at: [0, -60] }),
  sprite('airplane', 'airplane', { at: [-142, 70], fill: 'up', fillStart: 0.61 }),
  sprite('boy', 'boy', { at: [136, -190] }),
  sprite('shark', 'shark', { at: [-75, -150] }),
  sprite('sea', 'sea', { at: [0, -310] }),
);

export const texts: LevelTexts = {
  win: '抓紧绳梯，安全起飞！',
  over: '鲨鱼咽了咽口水，快呀！',
  tips: ['天上是谁赶来救人了？', '把直升机拖到孩子的正上方，再松手'],
  share: '鲨鱼来了，谁能救救他？',
};
