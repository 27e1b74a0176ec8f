import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小猴的火箭，怎么才能上天？',
  sprite('', 'island', { at: [0, -60] }),
  sprite('ufo', 'ufo', { at: [-190, 216] }),
  sprite('wings', 'wings', { at: [-160, -20] }),
  sprite('lighter', 'lighter', { at: [-40, -331] }),
  sprite('bomb', 'bomb', { at: [-18, -170] }),
  inFrame(
    node(
      'launch',
      // So low that the flight ends with the monkey still in the picture.
      { at: [155, -532] },
      sprite('fire', 'fire', { at: [-347, 248] }),
      sprite('rocket', 'rocket', { at: [-5, 270] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '尾巴喷火，冲上天咯！',
  over: '小猴和月亮约好的，要迟到了',
  tips: ['火箭火箭，没有什么就飞不起来？', '把篝火的火苗拖到火箭尾巴上'],
  share: '小猴造了个木桶火箭，就差一样东西！',
};
