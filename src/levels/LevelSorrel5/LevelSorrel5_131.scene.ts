import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '两位厨师哪里不一样？找找看',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('girl1', 'girl1', { at: [-118, -150] }),
  sprite('girl2', 'girl2', { at: [118, -150] }),
  sprite('skirt1', 'skirt', { at: [-117, -209] }),
  sprite('skirt2', 'skirt', { at: [119, -209] }),
);

export const texts: LevelTexts = {
  win: '球衣号码不一样，找到啦！',
  over: '两位厨师守着锅，嘴都很紧',
  tips: ['今晚有球赛，她俩换好球衣了吗？', '把两条围裙都拖到旁边去'],
  share: '今晚有球赛，两位厨师谁上场？',
};
