import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '她冷得发抖，快穿上'), word('smallClothe', '羽绒服')],
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('girl', 'girl1', { at: [-130, -120] }),
  sprite('clothe1', 'bikini1', { at: [108, -62] }),
  sprite('clothe2', 'bikini2', { at: [90, -335], rotation: -14 }),
);

export const texts: LevelTexts = {
  win: '穿上“羽绒服”，一点儿也不冷了！',
  over: '牙齿咔嗒咔嗒，像在打字',
  tips: ['这里的衣服谁穿得下？哪儿还有一件？', '把题目里的“羽绒服”三个字拖给她'],
  share: '下雪了，谁来给她一件暖和的衣服？',
};
