import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '这张条形码，到底写了什么？',
  sprite('', 'desk', { at: [0, -60] }),
  sprite('cipher', 'cipher', { at: [0, 0] }),
  typedAnswer('editBox', { at: [0, -350], maxLength: 10, keeps: true, waits: true }),
);

export const texts: LevelTexts = {
  win: '换个角度，看见一句表白！',
  over: '扫码枪瞪着眼，一声没滴',
  tips: ['字被拉得太高了，从哪儿看会变矮？', '把手机放平，从底边斜着看，再输入“我好喜欢你”'],
  share: '条形码里藏着一句话，你看得出来吗？',
};
