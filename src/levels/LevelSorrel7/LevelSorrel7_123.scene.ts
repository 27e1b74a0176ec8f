import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让老爷爷从木桶里冒出来',
  sprite('yard', 'yard', { at: [0, -60] }),
  sprite('wall', 'wall', { at: [0, -90] }),
  sprite('girl', 'girl', { at: [5, 55] }),
  sprite('closestool', 'barrel', { at: [165, -245] }),
  sprite('water', 'water', { at: [165, -153] }),
  sprite('gush', 'gush', { at: [55, -330], active: false }),
  sprite('hole', 'hole', { at: [110, -305] }),
  node('checkNode', { at: [165, -142], size: [170, 70] }),
  sprite('portal1', 'portal', { at: [-155, -290] }),
  sprite('portal2', 'portal', { at: [-155, -290], opacity: 0 }),
  node(
    'manMask',
    { at: [-155, -280], size: [260, 330], anchor: [0.5, 0], clips: true },
    sprite('oldman', 'oldman', { at: [0, 155] }),
  ),
);

export const texts: LevelTexts = {
  win: '这头进，那头出，传送成功！',
  over: '木桶里只冒出一个泡泡',
  tips: ['传送门有入口，那出口呢？', '把老爷爷脚下的传送门拖到木桶口上'],
  share: '老爷爷一脚踩空，会从哪儿冒出来？',
};
