import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '没有开瓶器，汽水怎么开？',
  sprite('yard', 'yard', { at: [0, -60] }),
  sprite('role', 'role_1', { at: [-75, -140] }, node('foot', { at: [0, -182], size: [190, 150] })),
  sprite('coke', 'coke_1', { at: [175, -190] }),
  sprite('coke_lid', 'coke_lid', { at: [175, -98] }),
);

export const texts: LevelTexts = {
  win: '好腿法！盖子飞了',
  over: '他摆着架势，瓶盖等得打盹',
  tips: ['他练的是功夫，靠什么出招？', '点一下他靠近瓶子的那只脚'],
  share: '功夫小子口干舌燥，瓶盖却拧不开！',
};
