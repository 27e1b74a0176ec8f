import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一身泥的狐狸，最怕什么？',
  sprite('wood', 'wood', { at: [0, -60] }),
  sprite('wolf', 'wolf', { at: [-155, -66] }),
  sprite('gun', 'gun', { at: [128, -112] }),
  sprite('firewood', 'firewood', { at: [-180, -315] }),
  sprite('lid', 'lid', { at: [125, -322] }),
  sprite('stone', 'stone', { at: [125, -290] }),
);

export const texts: LevelTexts = {
  win: '天不怕地不怕，就怕洗澡！',
  over: '一拍胸口，掉下二两泥',
  tips: ['大石头旁边，怎么冒出了肥皂泡？', '把大石头拖开，再点下面的澡刷'],
  share: '泥狐狸什么都不怕，除了它！',
};
