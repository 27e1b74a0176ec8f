import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { waterFight } from './tanks.ts';

export default levelScene(
  '打水仗！我方怎么赢？',
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('ours', 'ours', { at: [-154, -257], in: 'sides' }),
  sprite('theirs', 'theirs', { at: [154, -257], in: 'sides' }),
  ...waterFight(),
);

export const texts: LevelTexts = {
  win: '换我们开大坦克啦！',
  over: '小坦克一上场，对面先乐了',
  tips: ['地上的“我方”，说的是坦克还是地盘？', '把一辆坦克拖到另一辆上换位置，再点“喷水”'],
  share: '小坦克对大坦克，这场水仗怎么赢？',
};
