import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const sign: [number, number] = [115, 130];

export default levelScene(
  '将军憋急了，怎么进茅房？',
  sprite('', 'mountain', { at: [0, -60] }),
  sprite('toilet', 'toilet', { at: [115, -55] }),
  sprite('mark_2', 'mark_2', { at: sign }),
  sprite('mark', 'mark', { at: sign }),
  node('collider', { at: sign, size: [190, 190] }),
  sprite('role', 'role', { at: [-165, -195] }),
);

export const texts: LevelTexts = {
  win: '红杠擦掉了，将军快请！',
  over: '将军的盔甲，抖得哗啦响',
  tips: ['牌子上那道红杠是什么意思？', '在牌子的红杠上来回擦，直到擦掉'],
  share: '将军憋得直跺脚，茅房怎么不让进？',
};
