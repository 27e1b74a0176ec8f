import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const firefly = (x: number, y: number) => sprite('', 'firefly', { at: [x, y], anchor: [0.5, 0.1] });

export default levelScene(
  '没钱点灯，晚上怎么看书？',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('light', 'light', { at: [60, -110], scale: 0.77, opacity: 10 }),
  sprite('role', 'role_1', { at: [-20, -180] }),
  node('collider', { at: [94, -138], size: [100, 110] }),
  node(
    'fireflys',
    {},
    firefly(-215, 150),
    firefly(-40, 215),
    firefly(205, 120),
    firefly(-225, -130),
    firefly(228, -330),
  ),
);

export const texts: LevelTexts = {
  win: '亮堂堂，今晚读个够！',
  over: '鼻子贴到书上，也看不清字',
  tips: ['院子里有什么会发光？', '把五只萤火虫都拖进他手上的纱袋里'],
  share: '想看书，又没钱点灯，古人有妙招！',
};
