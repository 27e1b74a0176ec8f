import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '叫醒蛋里的小鸡，摸摸它的头',
  sprite('barn', 'barn', { at: [0, -60] }),
  sprite('egg', 'egg_1', { at: [70, -150] }, node('chick', { at: [0, 55], size: [200, 230] })),
  sprite('nest', 'nest', { at: [70, -320] }),
);

export const texts: LevelTexts = {
  win: '早呀，小家伙！',
  over: '敲蛋壳可没有用',
  tips: ['它睡得太沉，得摇一摇才会醒', '使劲摇晃手机，蛋壳裂开后点一下小鸡'],
  share: '小鸡赖在蛋里睡觉，怎么叫醒它？',
};
