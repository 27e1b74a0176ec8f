import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '起风了，水手的帽子呢？',
  node(
    'layer',
    {},
    sprite('', 'harbour', { at: [-180, -60] }),
    sprite('gull', 'gull', { at: [-480, -150] }),
    sprite('sailor', 'sailor', { at: [-150, -238] }, node('head', { at: [0, 128] })),
    sprite('boxing', 'boxing', { at: [-186, 128] }),
    sprite('clothe', 'clothe', { at: [-66, 118] }),
    sprite('pants', 'pants', { at: [84, 116] }),
    sprite('shoe', 'shoe', { at: [214, 134] }),
    sprite('hat', 'hat', { at: [-536, -64] }),
  ),
);

export const texts: LevelTexts = {
  win: '找到啦！海鸥也想当水手',
  over: '裤子鞋子都在，就帽子开了小差',
  tips: ['晾着的衣服，都在往哪边飘？', '把画面往右拖，点海鸥头上的帽子'],
  share: '一阵大风，水手的帽子飞走了！',
};
