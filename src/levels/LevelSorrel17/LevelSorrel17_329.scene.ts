import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁也不转身，怎么看见对方？',
  sprite('roof', 'roof', { at: [0, -60] }),
  sprite('man1', 'man1', { at: [72, -110] }),
  sprite('man2', 'man2', { at: [-72, -110] }),
);

export const texts: LevelTexts = {
  win: '咦，原来你也在这儿！',
  over: '还是谁也看不见谁',
  tips: ['一个往左看，一个往右看，站错边了？', '拖动一个人，让两人换个位置'],
  share: '不许转身，怎么看见身后的人？',
};
