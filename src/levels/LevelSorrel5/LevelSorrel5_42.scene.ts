import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁穿的是小兔子雨衣？找证据！',
  sprite('market', 'market', { at: [0, -60] }),
  sprite('girl1', 'girl1', { at: [-135, -205] }),
  sprite('girl2', 'girl1', { at: [135, -205], scale: [-1, 1] }),
  inFrame(
    sprite('flash', 'flash', { at: [0, 190], active: false }),
    sprite('cloud1', 'cloud1', { at: [-176, 203] }),
    sprite('cloud2', 'cloud1', { at: [172, 200] }),
  ),
);

export const texts: LevelTexts = {
  win: '下雨戴上帽子，兔耳朵竖起来啦！',
  over: '雨衣沙沙响，像在讲秘密',
  tips: ['什么时候才会把雨衣的帽子戴上？', '把一朵云拖到另一朵云上，再点帽子上有兔耳朵的女孩'],
  share: '两件黄雨衣，真的一模一样吗？',
};
