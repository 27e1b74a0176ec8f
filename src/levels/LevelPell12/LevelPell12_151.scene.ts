import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const seeds = ['yellow', 'blue', 'green', 'red', 'black'];

export default levelScene(
  '种出一棵圣诞树',
  sprite('field', 'field', { at: [0, -60] }),
  sprite('earth', 'earth', { at: [0, -105] }, node('bed', { at: [0, -13], size: [240, 70] })),
  node(
    'seeds',
    {},
    ...seeds.map((color, index) => sprite(color, `seed_${index + 1}`, { at: [index * 110 - 220, -240] })),
  ),
  sprite('rim', 'rim', { at: [0, -105] }),
  sprite('tree', 'tree', { at: [0, 38], active: false }),
  node('waterPos', { at: [100, 60] }),
  node('sunPos', { at: [-130, 200] }),
  sprite('water', 'water', { at: [520, 60] }),
  sprite('sun', 'sun', { at: [-520, 200] }),
  sprite('button_1', 'button_1', { at: [16, -340] }),
  sprite('button_2', 'button_2', { at: [-4, -346] }),
);

export const texts: LevelTexts = {
  win: '有水有光，圣诞树长高啦！',
  over: '礼物都包好了，没树可放',
  tips: ['袋子上画着哪种种子？水壶按钮下面压着什么？', '把黑种子拖到土里，点水壶，再把水壶按钮拖开，点太阳'],
  share: '圣诞节快到了，树还没种呢',
};
