import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '裙子破了，怎么才能少赔点？',
  node(
    'mainLayer',
    {},
    sprite('shop', 'shop', { at: [-180, -60] }),
    sprite('girl', 'girl1', { at: [-55, 0] }, node('skirtCheckNode', { at: [0, -120], size: [220, 140] })),
    sprite('magnifier', 'magnifier', { at: [-225, -330] }),
    sprite('pen', 'pen', { at: [-85, -345] }),
    sprite('sewing', 'sewing', { at: [65, -340] }),
    sprite('scissors', 'scissors', { at: [215, -335] }),
    sprite('lighter', 'lighter', { at: [-375, -335] }),
  ),
);

export const texts: LevelTexts = {
  win: '两处连成一处，省了一半！',
  over: '一个洞，两个洞，越数越心疼',
  tips: ['墙上写着按什么赔钱？', '把剪刀拖到裙子上，两处破口剪成一处'],
  share: '试衣服刮破了两处，只想赔一份钱！',
};
