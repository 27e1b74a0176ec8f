import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '太热了，我快化了！',
  sprite('', 'desert', { at: [0, -60] }),
  sprite('wind', 'wind', { at: [-130, -90], active: false }),
  sprite('snowman', 'snowman', { at: [-160, -230] }),
  sprite('fan1', 'fan1', { at: [130, -130] }, sprite('fan2', 'fan2', { at: [0, 100] })),
);

export const texts: LevelTexts = {
  win: '呼——凉快，不化了！',
  over: '再热下去，就剩一顶帽子了',
  tips: ['沙漠里没有插座，扇叶靠什么转？', '快速连点七下风扇，中间别停'],
  share: '没有电的风扇，怎么转起来？',
};
