import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const door = (x: number) => sprite('', 'door_1', { at: [x, 10] });

export default levelScene(
  '一次就找准，哪扇门是出口？',
  sprite('', 'dungeon', { at: [0, -60] }),
  node('doors', {}, door(-188), door(0), door(188)),
  sprite(
    'candle_2',
    'candle_2',
    { at: [15, -345] },
    sprite('candle_1', 'candle_1', { at: [0, 82] }),
    sprite('', 'glow', { at: [0, 82] }),
  ),
  sprite('role', 'role', { at: [-185, -293] }),
  sprite('stone', 'stone', { at: [190, -345] }),
);

export const texts: LevelTexts = {
  win: '有风的地方，就有出口！',
  over: '三扇门长得一样，脾气可不一样',
  tips: ['有出口就有风，谁最怕风？', '把蜡烛拖到门边，火苗歪了，就点那扇门'],
  share: '三扇门一模一样，哪扇能出去？',
};
