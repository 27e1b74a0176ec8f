import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '沙子漏光了，让沙漏再漏起来',
  sprite('attic', 'attic', { at: [0, -60] }),
  inFrame(sprite('sandglass', 'sandglass1', { at: [0, -110] })),
);

export const texts: LevelTexts = {
  win: '稳稳接住，沙子又流起来了！',
  over: '沙漏直叹气：没个依靠呀',
  tips: ['沙漏倒过来的时候，谁来扶住它？', '按住沙漏别松手，同时把手机倒过来，等两秒'],
  share: '沙漏停了，你能让它再漏一次吗？',
};
