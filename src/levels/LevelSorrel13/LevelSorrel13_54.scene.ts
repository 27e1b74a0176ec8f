import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '用最贵的办法让他安静下来',
  sprite('salon', 'salon', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [0, 6] }, node('mouseNode', { at: [0, 22], size: [96, 38] })),
  sprite('shelf', 'shelf', { at: [0, -350] }),
  sprite('money1', 'money1', { at: [-167, -335] }),
  sprite('money2', 'money2', { at: [0, -335] }),
  sprite('money3', 'money3', { at: [167, -335] }),
);

export const texts: LevelTexts = {
  win: '三张大钞，终于清静了！',
  over: '他才讲到三岁那年的事',
  tips: ['最贵的办法，要花掉几张钞票？', '把三张钞票全拖过去，一张张盖住他的嘴'],
  share: '理发师说个不停，怎么让他安静？',
};
