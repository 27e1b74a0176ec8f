import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小偷抢了她的包，怎么办？',
  sprite('harbour', 'harbour', { at: [0, -60] }),
  inFrame(
    sprite('light', 'light', { at: [150, 197], active: false }),
    sprite('sun', 'sun', { at: [150, 197] }),
    sprite('cloud', 'cloud', { at: [150, 201] }),
    sprite('bubble', 'bubble', { at: [-146, 20], active: false }),
    sprite('thief', 'thief1', { at: [-14, -190] }, sprite('bag', 'bag', { at: [-62, -92] })),
    sprite('car', 'car', { at: [150, -272] }),
    sprite('girl', 'girl1', { at: [-200, -210] }),
  ),
);

export const texts: LevelTexts = {
  win: '包拿回来了，车也骑走了！',
  over: '小偷得意得直抖腿',
  tips: ['没有了摩托车，小偷还追得上她吗？', '把她拖到摩托车上，让她先骑走'],
  share: '小偷抢了包，她有一个妙招！',
};
