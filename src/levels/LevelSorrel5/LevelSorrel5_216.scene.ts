import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '又要漂亮又要暖，她选哪件？',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('clothes1', 'clothes1', { at: [-175, 80] }),
  sprite('clothes2', 'clothes2', { at: [156, 80] }),
  sprite('girl', 'girl', { at: [0, -205] }, node('figure', { at: [0, -50], size: [110, 200] })),
);

export const texts: LevelTexts = {
  win: '两件一起穿，又美又暖！',
  over: '裙子和斗篷，在她心里打架',
  tips: ['裙子漂亮，斗篷暖和，非得二选一吗？', '把裙子和斗篷都拖给她'],
  share: '下雪天想穿裙子，怎么才不冷？',
};
