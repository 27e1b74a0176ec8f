import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const cloud = (name: string, x: number, y: number) => sprite(name, 'cloud', { at: [x, y], in: 'cloudArr' });

export default levelScene(
  '台阶断了，送他去云上喝茶',
  sprite('heaven', 'heaven', { at: [0, -60] }),
  node('cloudCheckNode', { at: [0, -30], size: [300, 340] }),
  sprite('girl', 'girl', { at: [208, 163], size: [96, 155] }),
  sprite('door', 'door', { at: [208, 163], size: [145, 156] }),
  sprite('face', 'face', { at: [75, 262], active: false }),
  sprite('quickcloud', 'quickcloud', { at: [-200, 210] }),
  sprite('wing', 'wing', { at: [-210, 80] }),
  cloud('cloud1', -75, -365),
  cloud('cloud2', 65, -305),
  cloud('cloud3', 80, -370),
  cloud('cloud4', 215, -335),
  sprite('boy', 'boy', { at: [-215, -290], anchor: [0.5, 0.04] }),
  sprite('bubble', 'bubble', { at: [0, 165], active: false }),
);

export const texts: LevelTexts = {
  win: '白云当台阶，喝茶去咯！',
  over: '云上的茶已经续了三壶',
  tips: ['少了四级台阶，什么东西正好有四个？', '把四朵白云一朵一朵拖到断开的台阶上'],
  share: '云上的朋友泡好了茶，台阶却断了！',
};
