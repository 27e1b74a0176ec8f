import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '找出真太阳，烧光假太阳！',
  sprite('beach', 'beach', { at: [0, -60] }),
  node(
    'suns',
    { at: [0, 130] },
    sprite('', 'sun1', { at: [-200, 84] }),
    sprite('', 'sun1', { at: [0, 84] }),
    sprite('', 'sun1', { at: [200, 84] }),
    sprite('', 'sun1', { at: [-100, -106] }),
    sprite('', 'sun1', { at: [100, -106] }),
  ),
);

export const texts: LevelTexts = {
  win: '真太阳，就是这么火热！',
  over: '假太阳还在天上装模作样',
  tips: ['哪个太阳下面的雪糕化了？', '把右边低处的真太阳拖到每个假太阳上'],
  share: '天上有五个太阳，只有一个是真的！',
};
