import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '王子不见了，把他叫回来',
  sprite('', 'lake', { at: [0, -60] }),
  sprite('princess', 'princess', { at: [-165, -135] }),
  sprite('horse', 'horse', { at: [200, -45] }),
  sprite('flower', 'flower', { at: [-125, -345] }),
  sprite('ring', 'ring', { at: [-215, -365] }),
  sprite('frog', 'frog', { at: [150, -215] }),
  sprite('star', 'star', { in: 'starArr', at: [70, -200], active: false }),
  sprite('star', 'star', { in: 'starArr', at: [235, -250], active: false }),
  sprite('lip', 'lip', { at: [-62, -62] }),
);

export const texts: LevelTexts = {
  win: '啵！原来他就在身边',
  over: '公主闲得把皇冠擦了又擦',
  tips: ['童话里，王子常常变成什么？', '把公主的吻拖给青蛙'],
  share: '王子去哪儿了？呱！',
};
