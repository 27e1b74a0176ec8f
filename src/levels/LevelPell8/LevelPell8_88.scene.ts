import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { good } from './goods.ts';

export default levelScene(
  '又要正好花光10元，怎么买？',
  sprite('stall', 'stall', { at: [0, -60] }),
  node(
    'goods',
    {},
    good('good1', '12元', -140, 180),
    good('good2', '9元', 140, 180),
    good('good3', '3元', -172, -78, -78),
    good('good4', '8元', 140, -62),
  ),
  sprite('candy_1', 'good3', { at: [-108, -78] }),
  sprite('candy_2', 'good3', { at: [-140, -30] }),
  sprite('button', 'button', { at: [140, -320] }),
);

export const texts: LevelTexts = {
  win: '少买点糖，正好10元！',
  over: '十块整！摊主等着数钱呢',
  tips: ['三颗糖3元，非得全买吗？', '把最上面那颗糖拖开，点糖和牛奶，再点“付钱”'],
  share: '12、9、3、8，怎么凑出10元？',
};
