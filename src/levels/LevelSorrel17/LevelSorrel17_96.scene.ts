import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text1', '哪个宝箱里有'), word('text2', '金币'), word('', '？')],
  sprite('wreck', 'wreck', { at: [0, -60] }),
  sprite('box1', 'box1', { at: [-184, -112], scale: 0.88, in: 'boxArr' }),
  sprite('box2', 'box1', { at: [180, -134], scale: 0.88, in: 'boxArr' }),
  sprite('box3', 'box1', { at: [-14, -306], scale: 0.88, in: 'boxArr' }),
);

export const texts: LevelTexts = {
  win: '自己放进去，当然就有了！',
  over: '章鱼摊开八只手：不怪我',
  tips: ['没有金币，就放些进去。哪儿提到了金币？', '把题目里的“金币”拖进一个宝箱'],
  share: '海底沉船边，三个宝箱等你挑！',
};
