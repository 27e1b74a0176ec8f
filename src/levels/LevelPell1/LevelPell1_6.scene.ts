import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [
    word('', '蛙妈妈在找宝宝'),
    sprite('answer', 'comma', { leastGrip: 90 }, sprite('circle', 'circle', { at: [-4, -8], active: false })),
    word('', '它在哪儿？'),
  ],
  sprite('', 'yard', { at: [0, -60] }),
  sprite('dog', 'dog', { at: [-195, -165] }),
  sprite('chicken', 'chicken', { at: [218, -200] }),
  sprite('duck', 'duck', { at: [-150, -325] }),
  sprite('lemon', 'lemon', { at: [180, -335] }),
  sprite('frog', 'frog', { at: [5, -62] }),
  sprite('bubble', 'bubble', { at: [20, 90], active: false }),
);

export const texts: LevelTexts = {
  win: '小蝌蚪假装成了逗号！',
  over: '汪、叽、嘎，没一个喊妈妈',
  tips: ['青蛙的宝宝叫蝌蚪，它长什么样？', '题目里的逗号就是小蝌蚪，点它'],
  share: '院子里找了一圈，小蝌蚪躲哪儿去了？',
};
