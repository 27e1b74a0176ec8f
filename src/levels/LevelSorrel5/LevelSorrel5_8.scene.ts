import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '把藏起来的钻石放回展柜！',
  sprite('museum', 'museum', { at: [0, -60] }),
  sprite('girl1', 'girl1', { at: [-186, 10] }),
  sprite('girl2', 'girl2', { at: [0, 10] }),
  sprite('girl3', 'girl3', { at: [186, 10] }),
  sprite('showcase', 'showcase', { at: [0, -232] }),
  sprite('diamond', 'diamond', { at: [0, 152], scale: 0 }),
);

export const texts: LevelTexts = {
  win: '一抖就露馅，藏得再深也没用！',
  over: '空空的小垫子，好寂寞呀',
  tips: ['藏在身上的东西，怎样才会掉出来？', '摇几下手机，再点掉下来的钻石'],
  share: '她们都说没拿，钻石到底在哪儿？',
};
