import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('titleText1', '海盗锁住了她，'), sprite('titleText2', 'titleText2', { leastGrip: 90 }), word('', '在哪里？')],
  sprite('prison', 'prison', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [118, -120] }),
  sprite('door', 'door', { at: [118, -110] }),
  sprite('lock', 'lock', { at: [206, -150] }),
  sprite('man', 'man', { at: [-160, -200] }),
);

export const texts: LevelTexts = {
  win: '钥匙就画在题目里！',
  over: '海盗吹着口哨，假装没听见',
  tips: ['船上没有钥匙，别处呢？再看看题目', '把题目里画的钥匙拖到锁上'],
  share: '海盗把钥匙藏到哪儿去了？',
};
