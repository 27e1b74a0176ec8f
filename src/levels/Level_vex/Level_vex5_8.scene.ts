import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const rabbit = (index: number, x: number, y: number) =>
  sprite(`rabbit${index}`, `rabbit${index}`, { at: [x, y], in: 'rabbits' });

export default levelScene(
  [word('title', '捉迷藏，点出所有的'), word('title1', '兔子')],
  sprite('hills', 'hills', { at: [0, -60] }),
  rabbit(1, -190, 140),
  rabbit(2, 20, 158),
  sprite('duck1', 'duck', { at: [200, 130], in: 'ducks' }),
  rabbit(3, 170, -80),
  sprite('duck2', 'duck', { at: [-40, -90], in: 'ducks' }),
  rabbit(4, -205, -95),
  rabbit(5, -130, -310),
  rabbit(6, 62, -305),
);

export const texts: LevelTexts = {
  win: '连题目里的“兔子”也找到了！',
  over: '鸭子嘎嘎笑：我像兔子吗？',
  tips: ['山上的兔子找完了，还有哪儿写着它？', '点六只兔子，再点题目里的“兔子”两个字'],
  share: '兔子捉迷藏，最后一只躲在哪儿？',
};
