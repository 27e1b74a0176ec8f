import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const wolf = (number: number, picture: string, x: number) =>
  sprite(`wolf_${number}`, picture, { at: [x, -112], in: 'wolfArr' });

export default levelScene(
  '真猫怕吸尘器，用它找出真的',
  node(
    'mainlayer',
    {},
    sprite('park', 'park', { at: [180, -60] }),
    wolf(1, 'mice', -180),
    wolf(2, 'pig', 75),
    wolf(3, 'wolf', 430),
  ),
  sprite('lid', 'lid', { at: [-50, -317] }),
);

export const texts: LevelTexts = {
  win: '真猫吓跑了，剩下全是冒牌的',
  over: '这声“喵”，怎么有点像猪叫？',
  tips: ['猫怎么长着别人的尾巴？真猫会躲在哪儿？', '把画面往左拖，把吸尘器拖给最右边的猫'],
  share: '三只一模一样的猫，谁是真的？',
};
