import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小狗憋不住了，快帮帮它！',
  sprite('park', 'park', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [-205, -30] }),
  sprite('wall', 'wall', { at: [90, 25] }),
  sprite('door1', 'door1', { at: [-5, -40] }),
  sprite('door2', 'door2', { at: [185, -40] }, node('lock', { size: [80, 135] })),
  sprite('doll', 'doll', { at: [185, -50], active: false }),
  sprite('female', 'female', { at: [-5, 28] }),
  sprite('men', 'men', { at: [185, 28] }),
  sprite('key', 'key', { at: [-225, -190], active: false }),
  sprite('boy', 'boy', { at: [95, -292] }),
);

export const texts: LevelTexts = {
  win: '牌子一换，小狗总算赶上了！',
  over: '小狗夹紧腿，跳起了踢踏舞',
  tips: ['空着的那间，为什么小狗不能进？', '把小狗的牌子拖到小猫的牌子上'],
  share: '小狗急得团团转，该进哪扇门？',
};
