import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎样让他一辈子不离开你？',
  sprite('', 'roof', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [155, -145] }),
  sprite('man', 'man', { at: [-130, -135] }, node('knee', { at: [8, -130], size: [130, 100] })),
  sprite('couple', 'couple', { at: [0, -150], active: false }),
);

export const texts: LevelTexts = {
  win: '膝盖一软，戒指就来了！',
  over: '他憋红了脸：今天天气真好',
  tips: ['他紧张得哪儿在发抖？', '点一下他的膝盖，他就会跪下求婚'],
  share: '他有话想说，腿却直打哆嗦……',
};
