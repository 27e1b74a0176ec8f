import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const egg = (x: number, y: number, rotation: number) =>
  sprite('egg', 'egg1', { at: [x, y], rotation, depth: 2, in: 'eggArr' });

export default levelScene(
  [word('', '把鸡蛋都和'), sprite('titleEgg', 'egg2'), word('', '对齐')],
  sprite('farm', 'farm', { at: [0, -60] }),
  sprite('hen', 'hen', { at: [40, -78] }),
  egg(-200, -190, -14),
  egg(-60, -330, 10),
  egg(90, -270, -6),
  egg(215, -350, 16),
);

export const texts: LevelTexts = {
  win: '对得整整齐齐，孵出来啦！',
  over: '母鸡不敢看：轻点，轻点！',
  tips: ['要和哪个蛋对齐？题目里画着呢', '把四个鸡蛋一个个拖到题目里的蛋上'],
  share: '这几个鸡蛋，你能对齐吗？',
};
