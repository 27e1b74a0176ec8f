import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让牌子上的话变成真的',
  sprite('', 'pool', { at: [0, -60] }),
  sprite('sign', 'sign', { at: [-168, -170] }),
  sprite('shade', 'shade', { at: [90, -281] }),
  sprite('stand', 'stand', { at: [90, -90] }, node('feet', { at: [0, -190], size: [130, 70] })),
  sprite('banana', 'banana', { at: [-190, -355] }),
  sprite('poo', 'poo', { at: [10, -350] }),
  sprite('water', 'water', { at: [205, -345] }),
);

export const texts: LevelTexts = {
  win: '哧溜！幸好套着游泳圈',
  over: '牌子脸红了：我没吹牛呀',
  tips: ['放什么他都跳得过去。要是整个泳池都晃起来呢？', '使劲摇几下手机'],
  share: '牌子写着小心地滑，偏偏没人滑倒！',
};
