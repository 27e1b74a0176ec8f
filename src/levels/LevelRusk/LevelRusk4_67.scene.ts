import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让笔尖朝着地面',
  sprite('park', 'park', { at: [0, -60] }),
  sprite('pen', 'pen', { at: [0, -230] }),
);

export const texts: LevelTexts = {
  win: '手机一躺，笔尖就朝下啦！',
  over: '铅笔横躺着，笑得可美了',
  tips: ['铅笔自己不会转，那整幅画呢？', '把手机向右横过来，等一秒'],
  share: '这支铅笔说什么也不肯低头',
};
