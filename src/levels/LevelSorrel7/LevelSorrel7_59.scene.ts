import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const firefly = (name: string, x: number, y: number) => sprite(name, 'glowworm', { at: [x, y], in: 'glowwormArr' });

export default levelScene(
  '夜路太黑，照亮她回家的路',
  sprite('way', 'way', { at: [0, -60] }),
  sprite('people', 'people', { at: [130, 67] }),
  sprite('bg', 'bg1', { at: [0, -57] }),
  firefly('firefly1', -205, 210),
  firefly('firefly2', 220, -110),
  firefly('firefly3', 160, -320),
  sprite('stone', 'stone', { at: [195, -345] }),
  sprite('girl', 'girl', { at: [-110, -240] }, node('girlCheckNode', { at: [98, 40], size: [100, 120] })),
);

export const texts: LevelTexts = {
  win: '三只小灯笼，照见了家门！',
  over: '家门就在眼前，眼前太黑',
  tips: ['石头后面，是谁在发光？', '先把石头拖开，再把三只萤火虫都拖到她的灯笼里'],
  share: '灯笼里没有蜡烛，拿什么照路？',
};
