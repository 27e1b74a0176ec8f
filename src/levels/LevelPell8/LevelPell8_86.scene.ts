import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { good } from './goods.ts';

export default levelScene(
  '正好花光10元，买什么好？',
  sprite('shop', 'shop', { at: [0, -60] }),
  node(
    'goods',
    {},
    good('good1', '10元', -135, 150),
    good('good2', '5元', 135, 150),
    good('good3', '9元', -135, -76),
    good('good4', '8元', 135, -76),
  ),
  sprite('bread', 'bread', { at: [-135, 160] }),
  sprite('button', 'button', { at: [130, -330] }),
);

export const texts: LevelTexts = {
  win: '一分不多，一分不少！',
  over: '10元钱在手心里，都焐热了',
  tips: ['面包底下的盘子，单买要多少钱？', '把面包拖开，点2元的盘子和8元的牛奶，再点“付钱”'],
  share: '十块钱正好花光，你会怎么买？',
};
