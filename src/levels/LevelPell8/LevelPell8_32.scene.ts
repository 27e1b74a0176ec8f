import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const box = (x: number, y: number) => sprite('', 'box', { at: [x, y] });

export default levelScene(
  '小熊躲在箱子里，叫它出来吃饭！',
  sprite('harbour', 'harbour', { at: [0, -60] }),
  sprite('bear', 'bear_1', { at: [124, 38] }, node('paws', { at: [52, -58] })),
  node('boxs', {}, box(-124, 43), box(124, 43), box(-124, -152), box(124, -152)),
  sprite('eye', 'eye', { at: [124, 74], active: false }),
  sprite('radish', 'radish', { at: [0, -322] }),
);

export const texts: LevelTexts = {
  win: '找到你啦，贪吃鬼！',
  over: '咕噜……有个箱子肚子叫了',
  tips: ['小熊闻到什么才会露头？', '把萝卜拖到右上的箱子前，看到眼睛再点箱子'],
  share: '小熊躲进了箱子，你能把它馋出来吗？',
};
