import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '找出汤里唯一的字母F',
  sprite('table', 'table', { at: [0, -60] }),
  sprite('letters', 'letters', { at: [0, -60] }),
  sprite('circle', 'circle', { at: [-146, 54], opacity: 0 }),
);

export const texts: LevelTexts = {
  win: '少一横的才是F，开动吧！',
  over: '字母们泡着热水澡，懒得搭理',
  tips: ['F比E少了一横，它一定站得正吗？', '点汤左上方的那个F'],
  share: '一碗字母汤，F躲在哪儿？',
};
