import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '单身派对，怎么拦住情侣？',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('tree1', 'tree', { at: [-203, 95], in: 'trees' }),
  sprite('tree2', 'tree', { at: [-70, 110], in: 'trees', scale: 0.9 }),
  sprite('man', 'man1', { at: [196, -40] }, nameTag('A', [0, 188])),
  sprite('couple', 'couple1', { at: [-160, -150] }, nameTag('B', [-62, 150], 118), nameTag('C', [62, 150], 118)),
  sprite('bubble', 'bubble', { at: [25, 62] }),
  node('shitCheckNode', { at: [90, -235], size: [230, 90] }),
  sprite('shit1', 'shit', { at: [190, -335] }),
  sprite('shit2', 'portion', { at: [140, -360], active: false }),
  sprite('tree3', 'bush', { at: [-190, -360], in: 'trees' }),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '一人一份奶油，走不动啦！',
  over: '他俩说：我们就进去看一眼！',
  tips: ['一份奶油，拦得住两个人吗？', '把奶油拖到小路上，再按住喷罐别松手，挤出第二份'],
  share: '说好都是单身，怎么来了一对儿？',
};
