import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '桶里没'), word('waterLab', '水'), word('', '，怎么灭掉篝火？')],
  sprite('', 'clearing', { at: [0, -60] }),
  sprite('camper', 'camper', { at: [185, -90] }),
  sprite('fire', 'fire', { at: [60, -215] }),
  sprite('water', 'water', { at: [48, -30], active: false }),
  sprite('bucket', 'bucket', { at: [-190, -250] }, node('blank', { at: [-22, -26] })),
);

export const texts: LevelTexts = {
  win: '题目里的水，也能装满一桶！',
  over: '篝火噼里啪啦，聊得正欢',
  tips: ['桶上的标签少了哪个字？', '把题目里的“水”字拖到桶里'],
  share: '睡觉前要灭篝火，去哪儿打水？',
};
