import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const photo = (number: number, x: number, y: number, rotation: number) =>
  sprite(`photo${number}`, `photo${number}`, { at: [x, y], rotation, in: 'photoArr' });

export default levelScene(
  '她的鬼脸照，统统碎掉！',
  node(
    'mainLayer',
    {},
    sprite('desk', 'desk', { at: [180, -60] }),
    sprite(
      'box',
      'box',
      { at: [115, -245] },
      ...[-104, -72, -40, -8].map((y, index) =>
        sprite(`paper${index + 1}`, 'paper', { at: [0, y], active: false, in: 'paperArr' }),
      ),
    ),
    photo(1, -190, -75, -4),
    photo(2, -190, 170, 5),
    photo(3, 0, 185, -5),
    photo(4, 190, 165, 4),
    photo(5, 500, 60, -7),
  ),
);

export const texts: LevelTexts = {
  win: '鬼脸照全碎了，合影留着！',
  over: '总有一张鬼脸，笑到最后',
  tips: ['碎纸机上写着几张鬼脸照？', '三张鬼脸照拖进碎纸机，再把画面往左拖，第四张也拖进去'],
  share: '她的鬼脸照，你能一张不漏地找齐吗？',
};
