import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const rows = [185, -55, -295];
const woman = (number: 1 | 2 | 3) =>
  sprite(
    `girl_${number}`,
    `girl_${number}`,
    { at: [-200, rows[number - 1]] },
    sprite(`line_${number}`, 'line', { at: [50, 0], anchor: [0, 0.5], active: false }),
  );
const man = (number: 1 | 2 | 3) =>
  sprite(
    `boy_${number}`,
    `boy_${number}`,
    { at: [200, rows[number - 1]], leastGrip: 230 },
    sprite('', 'line', { at: [-50, 0], anchor: [0, 0.5], active: false }),
  );

export default levelScene(
  '给每位姑娘连上她的舞伴',
  sprite('stage', 'stage', { at: [0, -60] }),
  inFrame(node('brand', {}, man(1), man(2), man(3))),
  sprite('monster', 'monster', { at: [139, -266] }),
  inFrame(node('goods', {}, woman(1), woman(2), woman(3))),
);

export const texts: LevelTexts = {
  win: '衣服成双，舞会开场！',
  over: '恐龙伸出爪子：我也会跳！',
  tips: ['谁和谁穿着一样的花样？恐龙后面是谁？', '把恐龙拖开，再从每位姑娘拖一条线，连到衣服一样的小伙子'],
  share: '舞会要开始了，谁和谁是一对？',
};
