import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁其实不会游泳？拆穿它',
  sprite('pond', 'pond', { at: [0, -60] }),
  sprite('fish', 'fish', { at: [-155, 0] }),
  sprite('duck', 'duck', { at: [150, 25] }),
  sprite('frog', 'frog', { at: [-155, -255] }),
  node(
    'eggs',
    { at: [150, -240], size: [270, 250] },
    sprite('egg', 'egg'),
    sprite('duck_head', 'duck_head', { at: [-64, 56] }),
  ),
);

export const texts: LevelTexts = {
  win: '咯咯哒！原来是母鸡呀',
  over: '满池塘都是游泳冠军，自封的',
  tips: ['哪只“鸭子”待在窝边不下水？', '把右下角那只“鸭子”的头套拖走'],
  share: '池塘边混进了一个旱鸭子，你找得到吗？',
};
