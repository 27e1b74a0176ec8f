import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '不靠帮手，让男孩把女孩翘上天',
  sprite('playground', 'playground', { at: [0, -60] }),
  sprite('seesaw2', 'seesaw2', { at: [0, -125] }),
  sprite(
    'seesaw1',
    'seesaw1',
    { at: [0, -60], rotation: 12 },
    sprite('boy', 'boy', { at: [-168, -38], anchor: [0.5, 0] }),
    sprite('girl', 'girl', { at: [168, -38], anchor: [0.5, 0] }),
  ),
  sprite('elephant', 'elephant', { at: [165, -325] }),
  sprite('stone', 'stone', { at: [-170, -340] }),
);

export const texts: LevelTexts = {
  win: '她往中间一挪，就翘起来啦！',
  over: '男孩晃晃腿：我还在上头呢',
  tips: ['一样重的两个人，坐哪儿才翘得起来？', '拉着女孩往跷跷板中间挪'],
  share: '两个人一样重，谁能赢跷跷板？',
};
