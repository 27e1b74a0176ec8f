import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '跷跷板没人陪他玩，怎么办？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('tortoise', 'tortoise', { at: [150, 58], active: false }),
  sprite('egg', 'egg_1', { at: [165, -320] }),
  sprite('role', 'role_1', { at: [-180, -45] }),
);

export const texts: LevelTexts = {
  win: '孵出来一个小伙伴！',
  over: '跷跷板等得脖子都歪了',
  tips: ['草窝里的蛋，暖和了会怎样？', '把小男孩拖到草窝里，让他孵一会儿蛋'],
  share: '一个人怎么玩跷跷板？',
};
