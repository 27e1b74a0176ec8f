import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '狐狸睡着了，快帮小兔出笼子',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite('cage1', 'cage1', { at: [-120, -35] }),
  sprite('girl', 'girl', { at: [-129, -75] }),
  sprite('cage2', 'cage2', { at: [-120, -35] }),
  sprite('lock', 'lock1', { at: [-120, -138] }),
  sprite('boy', 'boy', { at: [55, -295] }),
  sprite('key', 'key', { at: [206, -322] }),
);

export const texts: LevelTexts = {
  win: '小兔溜了，狐狸还在做梦呢！',
  over: '小兔竖着耳朵，数着呼噜声',
  tips: ['狐狸把钥匙挂在哪儿了？', '把狐狸尾巴上的钥匙拖到锁上'],
  share: '趁狐狸打呼噜，快放小兔出来！',
};
