import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '求婚戒指冻住了，偏偏没太阳！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('flower', 'flower', { at: [194, -70] }),
  sprite('egg_white', 'egg_white', { at: [-190, -245] }),
  sprite('ice', 'ice_1', { at: [5, -235] }),
  sprite('stone', 'stone', { at: [190, -355] }),
  inFrame(sprite('sun', 'sun', { at: [194, 10] }), sprite('yolk', 'yolk', { at: [-194, -240] })),
  // In front of a yolk that lies on the flower: so long as the seeds are there, it is no sun.
  sprite('', 'seeds', { at: [194, 10] }),
  // In front, for the sun may have been made right on the ice.
  sprite('ring', 'ring', { at: [5, -235], active: false }),
);

export const texts: LevelTexts = {
  win: '自己做的太阳，真暖和！',
  over: '他冲着冰块哈气，哈得头晕',
  tips: ['要是出太阳就好了。太阳长什么样？', '把蛋黄和向日葵的花瓣拖到空地方，拼成太阳'],
  share: '外面下着雨，怎么让冰块马上化开？',
};
