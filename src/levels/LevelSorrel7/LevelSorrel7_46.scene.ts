import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她把大灰狼当成了小狗！',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-150, -90] }, node('eyeCheckNode', { at: [6, 10], size: [110, 90] })),
  sprite('wolf', 'wolf', { at: [130, -200] }),
  sprite('glasses', 'glasses', { at: [87, -166] }),
);

export const texts: LevelTexts = {
  win: '戴上眼镜一看，原来是狼！',
  over: '大灰狼犹豫着，要不要汪一声',
  tips: ['她看不清楚，是缺了什么？', '把大灰狼的眼镜拖到她的眼睛上'],
  share: '这是狼还是狗？她怎么也看不清！',
};
