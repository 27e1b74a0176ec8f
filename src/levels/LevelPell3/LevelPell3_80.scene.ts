import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '老房子要'), word('cai', '拆'), word('', '了，怎么让它升值？')],
  sprite('', 'lane', { at: [0, -60] }),
  sprite('house', 'house', { at: [-20, -25] }, sprite('quan', 'ring', { at: [-88, -92] })),
  sprite('owner', 'owner', { at: [185, -249] }),
);

export const texts: LevelTexts = {
  win: '圈里写上“拆”，身价涨百倍！',
  over: '价签懒洋洋的，一分没涨',
  tips: ['墙上画了个红圈，里面少了哪个字？', '把题目里的“拆”拖到墙上的红圈里'],
  share: '一间老房子，怎么一下子值了大钱？',
};
