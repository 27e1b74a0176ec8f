import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const toy = (index: number, x: number, y: number) =>
  sprite(`cat_${index}`, `cat_${index}`, { at: [x, y], size: [204, 228] });

export default levelScene(
  '哪只是真猫？摸摸就知道',
  sprite('', 'shop', { at: [0, -60] }),
  toy(1, -180, 170),
  toy(2, -12, 170),
  toy(3, 156, 170),
  sprite('cat_6', 'cat_6', { at: [-100, -72], size: [204, 228] }),
  toy(4, 110, -72),
  sprite('ball', 'ball', { at: [-190, -320] }),
  sprite('mouse', 'mouse', { at: [0, -320] }),
  sprite('shuttlecock', 'shuttlecock', { at: [190, -320] }),
);

export const texts: LevelTexts = {
  win: '真猫一摸，就打呼噜！',
  over: '五张猫脸，一张比一张正经',
  tips: ['真猫最喜欢什么？可不是玩具', '用手指来回摸下排左边那只猫'],
  share: '五只猫里只有一只是真的，是哪只？',
};
