import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '三个人踢了45分钟球，\n每人踢了几分钟？',
  sprite('stadium', 'stadium', { at: [0, -60] }),
  inFrame(sprite('players', 'players', { at: [0, -60] })),
  typedAnswer('answer', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '三个人一起踢，都是45分钟！',
  over: '踢球的三位都摆手：没这回事',
  tips: ['他们是一个一个上场的吗？', '三个人同时在踢，每人都踢了45分钟，输入45'],
  share: '三个人、一场球，这道题别急着除！',
};
