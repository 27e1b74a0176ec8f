import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '都半夜了，快把电脑关掉',
  sprite('', 'bedroom', { at: [0, -60] }),
  inFrame(
    sprite('light', 'light', { at: [-30, 10] }),
    sprite('close', 'close', { at: [-30, 13] }),
    sprite('table', 'table', { at: [0, -287] }),
    sprite('computer', 'computer', { at: [-30, -16] }),
    sprite('player', 'player', { at: [40, -261] }),
  ),
);

export const texts: LevelTexts = {
  win: '原来开关躲在电脑后面！',
  over: '他头也不回：再玩最后一圈！',
  tips: ['电脑后面怎么透着红光？', '把电脑往旁边拖，点墙上的开关'],
  share: '电脑关不掉，开关到底在哪儿？',
};
