import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const toy = (name: string, x: number) =>
  sprite(name, name, { at: [x, -300] }, caption('充气', { at: [0, -10], fontSize: 26, color: '#fffaf0' }));

export default levelScene(
  '用什么才能敲开这个西瓜？',
  sprite('market', 'market', { at: [0, -60] }),
  sprite('body', 'body', { at: [0, -20] }),
  sprite('table', 'table', { at: [0, -267] }),
  sprite('head', 'head1', { at: [0, 140] }),
  sprite('watermelon', 'watermelon1', { at: [0, -120] }),
  toy('boom', -190),
  toy('brick', 0),
  toy('hammer', 190),
);

export const texts: LevelTexts = {
  win: '咚咚两下，还是羊大叔的头硬！',
  over: '这瓜皮，比城墙还厚',
  tips: ['这里什么最硬？看看那对大羊角', '慢慢点两下羊大叔的头'],
  share: '锤子砖头都没用，西瓜怎么打开？',
};
