import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大叔丢了钱包，快让他笑一笑',
  sprite('street', 'street', { at: [0, -60] }),
  node('wallet', { at: [150, 214], size: [240, 150] }),
  sprite('man', 'man', { at: [0, -100] }),
);

export const texts: LevelTexts = {
  win: '倒过来一看，大叔笑开了花！',
  over: '大叔长叹一声，连伞都懒得打',
  tips: ['他额头上的那道皱纹，像什么？', '把手机倒过来，再看看他的脸'],
  share: '怎么才能让大叔笑起来？',
};
