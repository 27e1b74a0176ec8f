import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const price = { fontSize: 32, bold: true, color: '#6b4226' };

export default levelScene(
  '只有8元，怎么买到一条鱼？',
  sprite('', 'market', { at: [0, -60] }),
  sprite('cashier', 'cashier', { at: [110, 44] }),
  sprite('', 'stall', { at: [0, -190] }),
  label('lab', '活鱼18元一条', { ...price, at: [-142, -228] }),
  label('', '螃蟹28元一只', { ...price, at: [142, -228] }),
  sprite('fish_2', 'crab', { at: [142, -125] }),
  sprite('money', 'money', { at: [0, -338] }),
  node(
    'shoal',
    { at: [-142, -108] },
    sprite('fish_1', 'fish_1', {}),
    sprite('dizzy', 'dizzy_1', { at: [0, 75], active: false }),
  ),
);

export const texts: LevelTexts = {
  win: '晕鱼打折，带回家慢慢养！',
  over: '老板摆摆手：本店概不还价',
  tips: ['牌子上说，哪种鱼只卖8元？', '按住鱼来回拖，它转晕了再点一下'],
  share: '在鱼摊前转了三圈，钱还是不够……',
};
