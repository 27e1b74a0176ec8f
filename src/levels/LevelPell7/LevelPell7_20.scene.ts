import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎么请她坐上你的车？',
  sprite('street', 'street', { at: [0, -60] }),
  inFrame(
    sprite('girl', 'girl', { at: [185, 45] }),
    sprite('man', 'man', { at: [-30, -20] }),
    sprite('car', 'car', { at: [-145, -290] }),
    sprite('bike', 'bike', { at: [-125, -270], scale: 0.88 }),
  ),
);

export const texts: LevelTexts = {
  win: '原来你的车停在后面呀！',
  over: '车上坐满了礼物，她坐哪儿呀？',
  tips: ['你的车，就只有这辆自行车吗？', '把自行车拖开，后面停着小汽车'],
  share: '自行车坐不下，怎么载她？',
};
