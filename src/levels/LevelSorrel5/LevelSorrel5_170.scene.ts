import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '什么最像小狗的右耳朵？',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('dog', 'dog', { at: [0, 20] }),
  sprite('circle', 'circle', { at: [126, 92], opacity: 0, leastGrip: 150 }),
  sprite('fan', 'fan', { at: [-180, -316] }),
  sprite('leaf', 'leaf', { at: [0, -316] }),
  sprite('rag', 'rag', { at: [180, -316] }),
);

export const texts: LevelTexts = {
  win: '左耳和右耳，一模一样！',
  over: '小狗歪着头，它也想知道',
  tips: ['小狗自己身上，有没有更像的？', '点小狗的另一只耳朵'],
  share: '地上三样东西都像狗耳朵，还有更像的？',
};
