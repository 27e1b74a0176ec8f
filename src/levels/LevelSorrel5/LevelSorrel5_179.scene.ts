import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她想外婆了，快许个愿吧',
  sprite('bg1', 'bg1', { at: [0, -60] }),
  sprite('bg2', 'bg2', { at: [0, -60], opacity: 0 }),
  inFrame(sprite('starCheckNode', 'star', { at: [-150, 225] })),
  sprite('door', 'door1', { at: [195, -190] }, node('doorNode', { size: [120, 200] })),
  sprite('head', 'head', { at: [-90, 45] }),
  sprite('girl', 'girl1', { at: [-170, -225] }),
  sprite('key', 'key', { at: [-60, -200], scale: 0 }),
);

export const texts: LevelTexts = {
  win: '流星一划过，外婆就到啦！',
  over: '月亮听见了，它只管发光',
  tips: ['流星挂着不动，许愿能灵吗？', '在流星上往右一划'],
  share: '对着流星许愿，为什么不灵？',
};
