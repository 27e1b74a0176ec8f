import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '会发光的男人最帅',
  sprite('', 'stage', { at: [0, -60] }),
  sprite('stars', 'stars', { at: [0, 0], active: false }),
  sprite('boy', 'boy', { at: [0, -119] }),
  sprite('bald', 'bald', { at: [0, -119], active: false }),
  sprite('hair', 'hair', { at: [0, 3] }),
);

export const texts: LevelTexts = {
  win: '锃亮！全场就数他最耀眼',
  over: '帅是帅，就是还不够亮',
  tips: ['什么东西越擦越亮？从头想起', '用手指来回擦他的头发，擦到发亮为止'],
  share: '怎样让一个男人闪闪发光？',
};
