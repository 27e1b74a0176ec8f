import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '帮她把杠铃举起来！',
  sprite('', 'gym', { at: [0, -60] }),
  sprite('egg', 'egg1', { at: [0, 10] }, node('', { at: [0, 165] })),
  sprite('barbell_big', 'barbell_big', { at: [0, -196], scale: 0.9 }),
  // One end peeps out from under the button.
  sprite('barbell_small', 'barbell_small', { at: [-12, -352], leastGrip: 0 }),
  sprite('btn', 'btn', { at: [0, -352] }, caption('确定', { color: '#fff' })),
);

export const texts: LevelTexts = {
  win: '换个小的，轻轻松松！',
  over: '一！二！三！……中午吃什么？',
  tips: ['地上怎么多了个“确定”按钮？', '把“确定”按钮拖开，点下面的小杠铃'],
  share: '杠铃这么沉，她怎么才能举起来？',
};
