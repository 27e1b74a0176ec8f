import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

const card = (index: number, x: number, y: number, rotation: number) =>
  sprite(
    `poker${index}`,
    'poker',
    { at: [x, y], rotation },
    sprite(`eight${index}`, 'eight', { in: 'eights', active: false }),
  );

export default levelScene(
  '这四张牌上，一共有几个8？',
  sprite('', 'felt', { at: [0, -60] }),
  card(1, -118, 168, -4),
  card(2, 118, 168, 3),
  card(3, -118, -82, 3),
  card(4, 118, -82, -3),
  numberPad('pad', { at: [0, -305], start: 4, cleared: 4 }),
);

export const texts: LevelTexts = {
  win: '空白处也藏着8，共12个！',
  over: '8笑得躺下来，成了无穷大',
  tips: ['方块之间的空白，连起来像什么？', '每张牌两角各有一个8，正中间的空白又是一个，输入12'],
  share: '四张牌，几个8？多数人都数少了！',
};
