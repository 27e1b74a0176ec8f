import { mask } from '../../engine/mask.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鸭子说它最高，凭什么呀？',
  sprite('wall', 'wall', { at: [0, -60] }),
  sprite('dinosaur', 'dinosaur', { at: [12, -178] }),
  sprite('rabbit', 'rabbit', { at: [150, -232] }),
  sprite('chicken', 'chicken', { at: [238, -250] }),
  // The neck comes out of the body, which hides the rest of it.
  mask(
    'maskNode',
    { at: [-226, -120], size: [150, 400], anchor: [0.5, 0.2] },
    sprite('head', 'head', { at: [0, -89] }),
  ),
  sprite('duck', 'duck', { at: [-198, -230] }),
  // One can take hold of it anywhere.
  node('grip', { at: [-202, -215], size: [196, 270] }),
);

export const texts: LevelTexts = {
  win: '嘎！脖子一伸，谁有我高？',
  over: '鸭子：嘎嘎，我还没使劲呢！',
  tips: ['鸭子的脖子伸直了吗？', '拉住鸭子的头往上抬，它就伸长脖子了'],
  share: '鸭子和恐龙比个头，谁会赢？',
};
