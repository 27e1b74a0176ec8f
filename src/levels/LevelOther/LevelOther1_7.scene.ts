import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const word = (text: string) => caption(text, { fontSize: 56 });

export default levelScene(
  '小爱神的箭，指向哪个方向？',
  sprite('', 'sky', { at: [0, -60] }),
  sprite('cupid', 'cupid', { at: [-110, 60] }),
  sprite('east', 'square', { at: [-207, -335] }, word('东')),
  sprite('south', 'square', { at: [-69, -335] }, word('南')),
  sprite('west', 'square', { at: [69, -335] }, word('西')),
  sprite('north', 'square', { at: [207, -335] }, word('北')),
);

export const texts: LevelTexts = {
  win: '北在右边，上边就是西！',
  over: '箭憋在弦上，浑身发痒',
  tips: ['指南针上的“北”，在哪一边？', '北在右边，上边就是西：点“西”'],
  share: '小爱神拉满弓，箭要飞向哪儿？',
};
