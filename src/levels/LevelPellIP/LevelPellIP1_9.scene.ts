import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪条鱼最让狐狸讨厌？',
  sprite('reef', 'reef', { at: [0, -60] }),
  sprite('fish_2', 'fish_2', { at: [-190, 195] }),
  sprite('fish_3', 'fish_3', { at: [185, 185] }),
  sprite('fish_4', 'fish_4', { at: [-190, -330] }),
  sprite('fish', 'fish', { at: [2, -27] }),
  sprite('wolf', 'wolf', { at: [20, -75] }),
);

export const texts: LevelTexts = {
  win: '逮到啦，就是它咬漏了泳圈！',
  over: '狐狸气得直冒泡',
  tips: ['泳圈上的缺口是谁咬的？哪条鱼有尖牙？', '把狐狸拖开，点它身后那条尖牙鱼'],
  share: '是谁咬漏了狐狸的泳圈？',
};
