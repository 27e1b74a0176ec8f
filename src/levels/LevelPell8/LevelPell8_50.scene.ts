import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const car = (name: string) =>
  sprite(name, 'car', { at: [0, -400], anchor: [0.5, 0], size: [270, 180] }, sprite('add', 'add', { at: [-34, 94] }));
const house = (name: string, x: number) =>
  sprite(name, name, { at: [x, -195], anchor: [0.5, 0] }, sprite('mark', 'mark', { at: [0, 400], active: false }));

export default levelScene(
  '两家都有病人，快派救护车！',
  sprite('', 'village', { at: [0, -60] }),
  house('house_1', -148),
  house('house_2', 148),
  car('car_1'),
  car('car_2'),
);

export const texts: LevelTexts = {
  win: '加一辆，两家都有救啦！',
  over: '两家一起喊：先来我家！',
  tips: ['救护车身上的标志，还像什么符号？', '点一下救护车身上的加号'],
  share: '两个病人，一辆救护车，怎么办？',
};
