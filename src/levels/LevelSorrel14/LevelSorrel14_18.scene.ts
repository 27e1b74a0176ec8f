import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '别让它看到你的黑桃A',
  sprite('', 'party', { at: [0, -60] }),
  sprite('giraffe', 'giraffe', { at: [104, -22] }),
  sprite('', 'table', { at: [0, -329] }),
  sprite('', 'palm', { at: [10, -359] }),
  sprite('brand2', 'brand2', { at: [0, -376], anchor: [0.5, 0], rotation: 12 }),
  sprite('brand1', 'brand1', { at: [0, -376], anchor: [0.5, 0], rotation: -16 }),
  sprite('', 'thumb', { at: [44, -362] }),
);

export const texts: LevelTexts = {
  win: '藏好啦！脖子白伸那么长',
  over: '长颈鹿连连点头：好牌，好牌',
  tips: ['手里哪张牌能帮忙挡一挡？', '在前面那张牌上往右一划'],
  share: '怎么藏住手里的黑桃A？',
};
