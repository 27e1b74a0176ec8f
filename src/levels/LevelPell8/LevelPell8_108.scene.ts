import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怪兽血太厚，怎么打败它？',
  sprite('', 'screen', { at: [0, -60] }),
  sprite('animal', 'animal', { at: [0, -46] }),
  sprite('progress', 'progress', { at: [28, 240] }),
  sprite('pen', 'pen', { at: [-204, -342] }),
  sprite('knife', 'knife', { at: [-68, -342] }),
  sprite('rubber', 'rubber', { at: [68, -342] }),
  sprite('axe', 'axe', { at: [204, -342] }),
);

export const texts: LevelTexts = {
  win: '血条没了，怪兽傻眼了！',
  over: '怪兽嘴硬：血厚，就是任性',
  tips: ['打它没有用，它靠什么活着？', '用橡皮来回擦它头顶的血条'],
  share: '这只怪兽怎么打都不掉血！',
};
