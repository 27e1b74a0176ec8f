import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '猩猩总板着脸，逗它笑！',
  sprite('', 'jungle', { at: [0, -60] }),
  sprite('orangutan', 'orangutan_1', { at: [10, -75] }),
  sprite('orangutan_3_hand', 'feather', { at: [-205, -110], anchor: [0.1, 0.5], active: false }),
  node('collider', { at: [-88, -95], size: [110, 140] }),
);

export const texts: LevelTexts = {
  win: '哈哈哈！原来它怕痒！',
  over: '它翻了个白眼：还差点意思',
  tips: ['人最怕痒的地方在哪儿？', '点它举着手的那边胳肢窝'],
  share: '讲笑话它只翻白眼，你能逗笑它吗？',
};
