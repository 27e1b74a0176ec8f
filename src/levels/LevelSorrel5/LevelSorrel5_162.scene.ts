import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '把这里所有的'), word('title2', '垃圾'), word('', '扔掉')],
  sprite('room', 'room', { at: [0, -60] }),
  sprite('doorBG', 'doorBG', { at: [-180, -37] }),
  sprite('door1', 'door1', { at: [-180, -37] }, node('doorCheckNode', { at: [60, -45], size: [90, 110] })),
  sprite('doorOther', 'door3', { at: [180, -37] }),
  sprite('girl', 'girl', { at: [0, -110] }),
  sprite('key', 'key', { at: [95, -50], active: false }),
  sprite('trash', 'trash', { at: [205, -300] }, node('mouth', { at: [0, 41.7] })),
  sprite('rubbish1', 'rubbish1', { at: [-205, -275], in: 'rubbish' }),
  sprite('rubbish2', 'rubbish2', { at: [-75, -300], in: 'rubbish' }),
  sprite('rubbish3', 'rubbish1', { at: [55, -345], rotation: 14, in: 'rubbish' }),
  sprite('rubbish4', 'rubbish2', { at: [-165, -360], rotation: 40, in: 'rubbish' }),
);

export const texts: LevelTexts = {
  win: '连题目都打扫干净啦！',
  over: '垃圾桶仰着头：还有吧？',
  tips: ['地上的扔完了，别处还有“垃圾”吗？', '把四样垃圾和题目里的“垃圾”都拖进桶里'],
  share: '垃圾扔光了怎么还不过关？',
};
