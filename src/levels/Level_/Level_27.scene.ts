import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '别让气球被扎破',
  sprite('sky', 'sky', { at: [0, -60] }),
  inFrame(
    node(
      'layer',
      { at: [0, -759] },
      sprite('line1', 'line', { at: [0, -262] }),
      sprite('line2', 'line', { at: [0, -126] }),
      sprite('button1', 'button', { at: [0, -330] }, caption('点我')),
      sprite('button2', 'button', { at: [0, -194] }, caption('点我')),
      sprite('balloon', 'balloon'),
    ),
    sprite('hinder', 'hinder', { at: [0, 190] }),
  ),
);

export const texts: LevelTexts = {
  win: '仙人掌让开，气球上天啦！',
  over: '砰！沙漠里下了场气球雨',
  tips: ['气球停不下来，头顶上的刺呢？', '按住上面带刺的仙人掌，往上拖出画面'],
  share: '气球往上飞，上面全是刺！',
};
