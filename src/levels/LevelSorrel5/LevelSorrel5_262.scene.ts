import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '茶会上混进一只狼，揭穿它！',
  sprite('meadow', 'meadow', { at: [0, -60] }),
  sprite('people', 'people', { at: [0, -48] }),
  sprite('hair', 'hair', { at: [125, 44] }),
  sprite('table', 'table', { at: [0, -220] }),
  sprite('cloth', 'cloth1', { at: [0, -235] }),
  sprite('bubble1', 'bubble1', { at: [-140, 200] }),
  sprite('bubble2', 'bubble2', { at: [160, 200] }),
);

export const texts: LevelTexts = {
  win: '羊毛一摘，狼耳朵露馅了！',
  over: '咩来咩去，狼都当自己是羊了',
  tips: ['桌布下面，谁的脚不一样？', '把最右边那位头上的羊毛拖到一边'],
  share: '三位客人都说自己是羊，你信吗？',
};
