import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他们谁能灌篮？眼见为实',
  sprite('gym', 'gym', { at: [0, -60] }),
  sprite('hoop', 'hoop', { at: [0, 204] }),
  sprite('boy1', 'boy1', { at: [-196, -142] }),
  sprite('boy2', 'boy2', { at: [0, -142] }, node('shins', { at: [0, -113], size: [110, 110] })),
  sprite('boy3', 'boy3', { at: [196, -142] }),
  // Pulled down, the banner goes behind the frame.
  inFrame(sprite('streamer', 'streamer', { at: [0, -278] })),
  sprite('basketball', 'basketball', { at: [-226, -360] }),
  sprite('rim', 'rim', { at: [0, 204], active: false }),
);

export const texts: LevelTexts = {
  win: '脚踏实地，一跳就进！',
  over: '篮筐晾在半空，凉快得很',
  tips: ['三个人的头一样高，脚也一样吗？', '把横幅拖开，点没有垫东西的那个人'],
  share: '三个人一样高？谁才能灌篮？',
};
