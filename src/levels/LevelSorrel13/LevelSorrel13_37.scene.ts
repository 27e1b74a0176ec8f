import { methodsOf } from '../../engine/button.ts';
import { editBox } from '../../engine/editBox.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { key } from '../../level/pads/keys.ts';
import { TypedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '怎样才能让算式成立？',
  sprite('fridge', 'fridge', { at: [0, -60] }),
  sprite('formula_1', 'formula_1', { at: [-108, 60] }),
  sprite('formula_3', 'formula_3', { at: [63, 60], scale: 0.92 }),
  node(
    'answer',
    { with: () => [new TypedAnswer()] },
    sprite('box', 'box', { at: [210, 60] }),
    editBox('editBox', { at: [210, 60], size: [116, 130], maxLength: 1, fontSize: 90, bold: true }),
    key('ok', methodsOf<TypedAnswer>().clickOK, '确定', { at: [196, -80], size: [140, 100] }, 'ok'),
  ),
  sprite('formula_2', 'formula_2', { at: [-236, 60] }),
  // She stands before it, nearer than its feet.
  inFrame(sprite('girl', 'girl', { at: [-110, -310] })),
);

export const texts: LevelTexts = {
  win: '5-4=1，算对啦！',
  over: '冰箱算得直冒冷汗',
  tips: ['冰箱上的数字是贴上去的，能不能挪一挪？', '把15里的“1”拖到等号后面的格子里'],
  share: '15减4等于几？只准写一个数字！',
};
