import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '找出小海盗埋下的宝藏！',
  sprite('cabin', 'cabin', { at: [0, -60] }),
  sprite('bed', 'bed', { at: [0, -245] }),
  sprite('doll', 'doll', { at: [-130, -165] }),
  sprite('quilt', 'quilt1', { at: [50, -230] }),
  sprite('map', 'map1', { at: [0, 100] }),
  sprite('light', 'light', { at: [120, 70], active: false }),
  sprite('box', 'box', { at: [120, 70], active: false }),
);

export const texts: LevelTexts = {
  win: '地图一展开，宝藏就露面了！',
  over: '小海盗哼着歌：你慢慢找呀',
  tips: ['虚线走到半路，怎么就不见了？', '按住折起来的地图，往右一划，把它展开'],
  share: '只有半张地图，你能找到宝藏吗？',
};
