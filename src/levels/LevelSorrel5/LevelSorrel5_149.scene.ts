import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '这三位，谁不是美人鱼？看清楚',
  sprite('water', 'water', { at: [0, -60] }),
  sprite('mermaid1', 'mermaid1', { at: [-185, -160] }),
  sprite('girl', 'girl', { at: [5, -175] }),
  sprite('mermaid2', 'mermaid2', { at: [190, -150] }),
  sprite('ripple', 'ripple', { at: [0, -267] }),
);

export const texts: LevelTexts = {
  win: '穿着脚蹼？原来是潜水员！',
  over: '水面上，三位笑得一样甜',
  tips: ['水面下藏着尾巴还是腿？', '把三位都往上拖出水面，再点有两条腿的那位'],
  share: '美人鱼姐妹里，混进了一位客人！',
};
