import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const fish = (name: string, x: number, y: number) => sprite(name, 'fish', { at: [x, y], in: 'fishArr' });

export default levelScene(
  '把大家都送回海里',
  sprite('shore', 'day', { at: [0, -60] }),
  sprite('sun', 'sun', { at: [195, 226] }),
  sprite('face', 'face', { at: [-200, 220], active: false }),
  sprite('water', 'water', { at: [0, 65] }),
  sprite('ghost', 'ghost', { at: [-120, 90], opacity: 0 }),
  sprite('plank', 'plank', { at: [-137, -314] }),
  fish('fish1', -205, -277),
  fish('fish2', -70, -277),
  fish('fish3', -205, -350),
  fish('fish4', -70, -350),
  sprite('boy', 'boy', { at: [45, -180] }),
  sprite('mirror', 'mirror', { at: [68, -345] }),
  sprite('timepiece', 'timepiece', { at: [205, -290] }, sprite('hand', 'hand', { at: [0, 27] })),
  sprite('girl', 'girl1', { at: [-150, -105] }),
);

export const texts: LevelTexts = {
  win: '天黑啦，大家海底见！',
  over: '沙滩上，有人赖着不走',
  tips: ['人鱼心里想着什么？什么东西管着时间？', '把四条鱼拖到海里，再快速连点五下日晷，让天黑下来'],
  share: '人鱼赖在沙滩上，她在等什么？',
};
