import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '该睡觉了，把篝火灭掉',
  sprite('', 'camp', { at: [0, -60] }),
  sprite('camper', 'camper', { at: [-148, -130] }),
  sprite('fire', 'fire', { at: [130, -190] }),
  sprite('axe', 'axe', { at: [-212, -340] }),
  sprite('barrel', 'barrel', { at: [-40, -346] }),
  sprite('stone', 'stone', { at: [196, -352] }),
  sprite('rain', 'rain1', { at: [0, 20], active: false }),
  sprite('cloud1', 'cloud', { at: [-180, 206] }),
  sprite('cloud2', 'cloud', { at: [180, 206] }),
);

export const texts: LevelTexts = {
  win: '两朵云一碰头，下雨啦！',
  over: '火苗刚热完身，正要跳舞',
  tips: ['地上没有水，天上呢？', '把两朵云拖到一起，雨就下来了'],
  share: '没有水，怎么灭掉篝火？',
};
