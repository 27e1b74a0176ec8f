import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '表姐就在这儿，他却没认出来',
  sprite('party', 'party', { at: [0, -60] }),
  sprite('boy', 'boy1', { at: [-150, -120] }),
  sprite(
    'girl',
    'girl1',
    { at: [150, -120] },
    node('faceNode', { at: [0, 95], size: [120, 110] }),
    sprite('cream', 'cream', { at: [0, 95] }),
  ),
  sprite('handkerchief', 'handkerchief', { at: [0, -335] }),
);

export const texts: LevelTexts = {
  win: '奶油底下，果然是表姐！',
  over: '他问她：你见过我表姐吗？',
  tips: ['她头上怎么顶着一颗草莓？', '用手帕来回擦，把奶油擦掉'],
  share: '她冲他招手，他却问：你是谁呀？',
};
