import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const post = (index: number, y: number, active = true) =>
  sprite(
    `post${index}`,
    `post${index}`,
    { at: [0, y], active, in: 'postArray' },
    sprite(`like${index}`, 'like', { at: [204, 0], opacity: 0, in: 'likeArray' }),
  );

export default levelScene(
  '给三条动态点赞',
  sprite('moment', 'moment', { at: [0, -60] }),
  node('screen', { at: [0, -60], size: [560, 730] }),
  node(
    'feed',
    { at: [0, -108], size: [510, 404], clips: true },
    node('postParent', { size: [510, 404] }, post(1, 133, false), post(2, 133), post(3, -1)),
  ),
  sprite('loadSprite', 'loading', { at: [0, 92], active: false }),
);

export const texts: LevelTexts = {
  win: '新动态来啦，三个赞收好！',
  over: '外婆眯着眼数赞：不够，不够',
  tips: ['只有两条？会不会有人刚发了新的？', '把动态往下拖，刷新出第三条，再点三颗心'],
  share: '只有两条动态，怎么点三个赞？',
};
