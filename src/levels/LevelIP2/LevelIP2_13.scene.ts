import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '姐姐妹妹一起漂走了，先救谁？',
  sprite('pool', 'pool', { at: [0, -60] }),
  node('shore1', { at: [-170, -290] }),
  node('shore2', { at: [20, -290] }),
  sprite('boy', 'boy', { at: [195, -280] }),
  sprite('girl1', 'girl1', { at: [-128, -84] }),
  sprite('girl2', 'girl2', { at: [57, -84] }),
);

export const texts: LevelTexts = {
  win: '左手姐姐，右手妹妹，都上岸！',
  over: '姐姐让妹妹先，妹妹让姐姐先',
  tips: ['姐妹俩非要一起上岸，该怎么拉？', '两根手指同时拉住姐姐和妹妹'],
  share: '姐妹俩都漂走了，先救哪一个？',
};
