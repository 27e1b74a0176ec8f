import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const lantern = (name: string, quality: string, x: number, y: number) =>
  sprite(
    name,
    'lantern',
    { at: [x, y] },
    label('Label', quality, { at: [0, 8], size: [112, 80], fontSize: 68, bold: true, color: '#8a2f12' }),
  );

export default levelScene(
  '她喜欢怎样的男孩？让她点头！',
  sprite('river', 'river', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-150, -200] }),
  lantern('bt1', '暖', -185, 150),
  lantern('bt2', '勇', 30, 183),
  lantern('bt3', '诚', 195, 45),
);

export const texts: LevelTexts = {
  win: '又暖又勇又真诚，就是他！',
  over: '她托着腮，还没点头呢',
  tips: ['好品质，为什么只能选一样？', '把三盏灯拖到一起，合成一盏'],
  share: '暖、勇、诚，她会选哪一个？',
};
