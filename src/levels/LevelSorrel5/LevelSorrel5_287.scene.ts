import { mask } from '../../engine/mask.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '核桃硬得像石头，怎么砸开？',
  sprite('restaurant', 'restaurant', { at: [0, -60] }),
  sprite('man', 'man', { at: [-20, 0] }),
  sprite(
    'table',
    'table',
    { at: [0, -235] },
    sprite('clothe', 'clothe', { at: [-20, -15] }),
    mask('mask', { at: [-20, -15], size: [320, 200], shape: 'drawing' }, sprite('', 'under')),
  ),
  sprite('walnut', 'walnut', { at: [125, -118] }),
  sprite('hand', 'hand1', { at: [105, -20] }),
  sprite('brick', 'brick', { at: [212, -362] }),
  sprite(
    'magnifierCheckNode',
    'magnifier',
    { at: [20, 60], anchor: [0.44, 0.68], active: false },
    node('point', { size: [112, 112] }),
  ),
);

export const texts: LevelTexts = {
  win: '砖头一砸，核桃开花！',
  over: '手红了，核桃脸都没红',
  tips: ['右边的桌腿底下垫着什么？', '把桌腿下的砖头拖到核桃上'],
  share: '手都拍红了，核桃就是不开！',
};
