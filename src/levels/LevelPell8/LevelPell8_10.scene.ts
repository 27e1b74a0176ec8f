import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const petals = Array.from({ length: 6 }, (_, index) => {
  const angle = (index * Math.PI) / 3;
  return sprite('', 'petal', {
    at: [36 * Math.sin(angle), 36 * Math.cos(angle)],
    anchor: [0.5, 0],
    rotation: index * 60,
  });
});

export default levelScene(
  [word('title_1', '她爱我吗？数数'), word('title_2', '花瓣', sprite('', 'fallen', { at: [39, 20] }))],
  sprite('spring', 'spring', { at: [0, -60] }),
  sprite('boy', 'boy.sad', { at: [-177, -237] }),
  sprite(
    'paopao',
    'paopao',
    { at: [-107, 185] },
    label('lab', '不爱', { fontSize: 64, bold: true, color: '#f2604a', at: [0, 12] }),
  ),
  sprite('stem', 'stem', { at: [110, -255] }),
  node('petal', { at: [110, -90] }, ...petals),
  sprite('stamen', 'stamen', { at: [110, -90] }),
);

export const texts: LevelTexts = {
  win: '原来还有一瓣，她爱你！',
  over: '花瓣话说到一半：她……',
  tips: ['花上的数完了，别处还有花瓣吗？', '点掉六片花瓣，再点题目里的“花瓣”'],
  share: '数来数去都是“不爱”，快帮我数数！',
};
