import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '风这么大，船怎么不走？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('role', 'role_1', { at: [-70, -198] }, node('rightPos', { at: [80, 45], size: [14, 150] })),
  node(
    'bananas',
    {},
    sprite('', 'banana', { at: [195, -245] }),
    sprite('', 'banana', { at: [240, -320], rotation: 30 }),
  ),
  sprite('clothes', 'clothes', { at: [198, 36] }),
);

export const texts: LevelTexts = {
  win: '大花衬衫，一路顺风！',
  over: '船在打晃，他在叹气',
  tips: ['桅杆上光秃秃的，少了什么？', '把晾着的大衬衫拖到桅杆上当帆'],
  share: '风呼呼地吹，船却一步也不动！',
};
