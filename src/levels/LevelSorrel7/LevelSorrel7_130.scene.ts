import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '化装舞会开场啦，全班都要去！',
  sprite('classroom', 'classroom', { at: [0, -60] }),
  sprite('lamp', 'lamp', { at: [-205, 190] }, sprite('light', 'light', { active: false })),
  sprite('hair', 'ivy', { at: [-205, 190] }),
  inFrame(sprite('curtain', 'curtain', { at: [-198, 183] })),
  inFrame(sprite('doorBG', 'doorBG', { at: [175, -30] }, sprite('door', 'door1'))),
  sprite('barber', 'gardener', { at: [-205, -105] }),
  sprite('teacher', 'teacher', { at: [-30, -80] }),
  sprite('monster', 'monster', { at: [-30, -80], active: false }),
  sprite('girl', 'girl1', { at: [203, -275] }),
  sprite('paper', 'mask', { at: [-32, -298] }),
  sprite('bag', 'bag', { at: [-85, -312] }),
  sprite('pencil', 'pencil', { at: [100, -335] }),
);

export const texts: LevelTexts = {
  win: '老师变怪兽，全班一起去舞会！',
  over: '鞋带都跳起舞了，人还在门外',
  tips: ['门上写着什么？谁还没有化装？', '把书包拖开，把底下的怪兽面具拖给老师，再点一下门'],
  share: '化装舞会开场了，全班怎么还出不了门？',
};
