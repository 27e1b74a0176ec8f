import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他前天藏的红包，帮他找出来',
  sprite('', 'study', { at: [0, -60] }),
  sprite('theWindow', 'theWindow', { at: [-160, 150] }),
  sprite('calendar1', 'calendar1', { at: [140, 130] }, sprite('calendar2', 'calendar2', { at: [0, -16] })),
  sprite('desk', 'desk', { at: [150, -250] }),
  sprite('money', 'money', { at: [76, -236], active: false, opacity: 0 }),
  sprite('plant', 'plant', { at: [200, -88] }),
  sprite('man', 'man', { at: [-120, -230] }),
);

export const texts: LevelTexts = {
  win: '回到前天，抓个正着！',
  over: '他只记得一件事：藏得特别好',
  tips: ['红包是前天藏的，日历上是哪天？', '在日历上横着划两下，翻回前天'],
  share: '红包是前天藏的，今天上哪儿找？',
};
