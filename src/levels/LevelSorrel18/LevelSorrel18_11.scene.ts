import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const candle = (name: string, x: number, y: number) =>
  sprite(name, 'candle1', { at: [x, y], in: 'candleArr', leastGrip: 72 });

export default levelScene(
  [
    word('text1', '爷爷'),
    label('text2', '66', { fontSize: 58, bold: true, color: '#e2564a', leastGrip: 80 }),
    word('', '岁，蜡烛插不下了！'),
  ],
  sprite('party', 'party', { at: [0, -60] }),
  sprite('grandpa', 'grandpa', { at: [50, 32] }),
  sprite('table', 'table', { at: [0, -297] }),
  sprite('box', 'box', { at: [-225, -215] }),
  sprite('cake', 'cake', { at: [60, -245] }),
  sprite('candle2', 'candle2', { at: [60, -105], active: false }),
  candle('candle1', -75, -124),
  candle('candle2nd', -5, -118),
  candle('candle3', 65, -116),
  candle('candle4', 135, -118),
  candle('candle5', 200, -125),
);

export const texts: LevelTexts = {
  win: '数字蜡烛，一插就是66岁！',
  over: '生日歌唱了三遍，奶油先化了',
  tips: ['除了一根一根地插，还能怎么写“66”？', '把蛋糕上的蜡烛全拖开，再把题目里的“66”拖到蛋糕上'],
  share: '爷爷过大寿，蛋糕上挤得满满当当！',
};
