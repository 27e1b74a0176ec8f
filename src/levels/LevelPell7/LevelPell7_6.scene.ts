import { label } from '../../engine/label.ts';
import { node, type Placing } from '../../engine/plan.ts';
import { scrollView } from '../../engine/scrollView.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const item = (name: string, text: string, placing: Placing = { in: 'errorAnswers' }) =>
  sprite(name, 'item', placing, label('', text, { at: [0, 2], size: [500, 66], fontSize: 36, color: '#6b4226' }));

export default levelScene(
  '她昨天刚分手，现在为什么哭？',
  sprite('kitchen', 'kitchen', { at: [0, 105] }),
  sprite(
    'girl',
    'girl',
    { at: [0, 105] },
    node('', { at: [-208, -53], size: [104, 104], in: 'onions' }),
    node('', { at: [-14, -72], size: [220, 64], in: 'onions' }),
    node('', { at: [212, -47], size: [112, 112], in: 'onions' }),
  ),
  scrollView(
    'answers',
    { at: [0, -265], size: [580, 320], spacing: 8 },
    item('itemA', 'A. 舍不得他'),
    item('itemB', 'B. 后悔没早点分'),
    item('itemC', 'C. 奶茶没人请了'),
    item('itemD', 'D. 冰箱里只剩蔬菜'),
    item('rightAnswer', 'E. 洋葱太辣眼睛', {}),
  ),
);

export const texts: LevelTexts = {
  win: '是洋葱辣的，心情好着呢！',
  over: '她眼泪哗哗：才不是呢',
  tips: ['她手里在切什么？', '把答案往上拖，点最后的E'],
  share: '分手以后，她为什么哭个不停？',
};
