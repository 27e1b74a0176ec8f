import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const answer = (text: string, y: number) =>
  sprite('bt', 'bt', { at: [0, y], in: 'btArr' }, caption(text, { fontSize: 30 }));

export default levelScene(
  '碰到不想见的推销员，咋办？',
  sprite('street', 'street', { at: [0, -60] }),
  answer('A. 假装在打电话', -214),
  answer('B. 说“下次一定”', -294),
  answer('C. 蹲下来系鞋带', -374),
  sprite('boy', 'boy', { at: [0, 62], scale: 0.94 }),
);

export const texts: LevelTexts = {
  win: '眼不见，心不烦！',
  over: '“随你怎么说，我就是不走！”',
  tips: ['A、B、C都甩不掉他，怎么才能不见？', '把他拖到屏幕外面去'],
  share: '推销员笑着走过来，往哪儿躲？',
};
