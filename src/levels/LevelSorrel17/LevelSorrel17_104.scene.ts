import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小蜗牛要过河，帮帮它',
  sprite('river', 'river', { at: [0, -60] }),
  sprite('tree', 'tree1', { at: [0, 60] }, node('checkNode', { at: [-121, 8], size: [80, 350] })),
  sprite('snail', 'snail1', { at: [-226, -63] }),
  sprite('grass', 'grass', { at: [212, -97] }),
  sprite('rope', 'rope', { at: [-190, -350] }),
  sprite('saw', 'saw', { at: [0, -344] }),
  sprite('shovel', 'shovel', { at: [196, -342] }),
);

export const texts: LevelTexts = {
  win: '独木桥搭好，慢慢走不着急',
  over: '小蜗牛给对岸捎话：晚点到',
  tips: ['河边那棵树要是倒下来，够得着对岸吗？', '把锯子拖到树干上，大树倒下就是桥'],
  share: '蜗牛想过河，谁来搭座桥？',
};
