import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '松鼠想吃榛子，啄木鸟不让拿',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite('wood', 'wood', { at: [60, -60] }),
  sprite('', 'leaf', { at: [-190, -336] }),
  sprite('squirrel', 'squirrel', { at: [168, -288] }),
  sprite('nut', 'nut', { at: [70, 66] }),
  sprite('bird', 'bird1', { at: [-106, 70] }, node('checkNode', { at: [0, 20], size: [180, 220] })),
  sprite('worm', 'worm', { at: [-190, -336] }),
);

export const texts: LevelTexts = {
  win: '鸟吃虫，松鼠吃榛子，都饱啦！',
  over: '闲人免进，松鼠也算闲人',
  tips: ['啄木鸟敲树，到底在找什么吃？', '把虫子拖给啄木鸟吃'],
  share: '啄木鸟守着榛子，怎么拿？',
};
