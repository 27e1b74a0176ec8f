import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const rays = Array.from({ length: 9 }, (_, index) => {
  const turn = (index * 2 * Math.PI) / 9;
  const at: [number, number] = [168 * Math.sin(turn), 168 * Math.cos(turn)];
  return sprite(`light${index + 1}`, 'light', { at, rotation: index * 40, in: 'lightArr' });
});

export default levelScene(
  '不碰开关，让灯别亮了！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('child', 'awake', { at: [6, -322] }),
  sprite('btOpen', 'btOpen', { at: [-226, -162] }),
  sprite('btClose', 'btClose', { at: [226, -162] }),
  sprite('plant', 'plant0', { at: [0, 62] }),
  node('mainLayer', { at: [0, 62] }, sprite('glow', 'glow'), ...rays),
);

export const texts: LevelTexts = {
  win: '光都摘完了，晚安！',
  over: '开关连连摆手：别找我呀',
  tips: ['灯为什么亮？它身边围着什么？', '灯亮着的时候，把九道光一道一道点掉'],
  share: '开关就在床头，偏偏不许碰！',
};
