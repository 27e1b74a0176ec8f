import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const chalk = { fontSize: 56, bold: true, color: '#fff6d8' };

const colon = (name: string, x: number) => sprite(name, 'colon', { at: [x, -54], leastGrip: 90, in: 'colons' });

export default levelScene(
  '比点数，赢这只狐狸一回！',
  sprite('club', 'club', { at: [0, -60] }),
  sprite('fox', 'fox', { at: [0, 66], scale: 0.9 }),
  sprite('table', 'table', { at: [0, -200] }),
  label('', '我', { ...chalk, at: [-186, -56] }),
  colon('targetLabel', -122),
  label('', '狐狸', { ...chalk, at: [130, -56] }),
  colon('', 222),
  sprite('dice1', 'dice', { at: [-150, -214] }),
  sprite('num1', 'num1', { at: [-150, -212] }),
  sprite('dice2', 'dice', { at: [150, -214] }),
  sprite('num2', 'num2', { at: [150, -212] }),
  sprite('bt', 'bt', { at: [0, -350] }),
);

export const texts: LevelTexts = {
  win: '冒号也是点，多了两点！',
  over: '狐狸吹吹爪子，又赢了一局',
  tips: ['桌上除了骰子，还有哪儿有“点”？', '把“我”后面的冒号拖到自己的骰子上'],
  share: '这只狐狸掷骰子从没输过！',
};
