import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '狂欢节散场，洗掉她的花脸！',
  sprite('carnival', 'carnival', { at: [0, -60] }),
  sprite('stone', 'stone', { at: [-40, -385] }),
  sprite('man', 'man', { at: [206, -205] }),
  inFrame(sprite('girl', 'girl', { at: [-60, 30], anchor: [0.5, 0.11] }, node('faceCheckNode', { size: [70, 70] }))),
  sprite('water', 'water1', { at: [-40, -265] }, sprite('face', 'face', { at: [60, -20], active: false })),
);

export const texts: LevelTexts = {
  win: '洗把脸，颜料全掉了！',
  over: '团长边嚼爆米花，边看热闹',
  tips: ['她倒挂着，脸离水缸还有多远？', '把她往下拖，让她把整张脸伸进水里洗干净'],
  share: '倒挂在半空，怎么洗脸？',
};
