import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const FOOT = -409;
const mountain = (name: string, x: number) => sprite(name, 'mountain', { at: [x, FOOT], anchor: [0.5, 0] });

export default levelScene(
  '乌龟怎么吃到对面的草莓？',
  sprite('valley', 'valley', { at: [0, -60] }),
  inFrame(sprite('rain', 'rain', { at: [60, -90], active: false })),
  sprite('water', 'water', { at: [0, FOOT], anchor: [0.5, 0], scale: [1, 0], active: false }),
  inFrame(mountain('mountain_1', -178), mountain('mountain_2', 178)),
  sprite('strawberry', 'strawberry', { at: [178, 8] }),
  sprite('tortoise_1', 'tortoise_1', { at: [-178, 28] }),
  sprite('cloud_2', 'cloud_2', { at: [166, 200] }),
  sprite('cloud_1', 'cloud_1', { at: [-186, 218] }),
);

export const texts: LevelTexts = {
  win: '下场大雨，游过去！',
  over: '草莓香飘过来，乌龟更饿了',
  tips: ['想游过去得有水，水从哪儿来？', '把左边的云拖到右边的云上，下雨涨水就能游过去'],
  share: '乌龟要到对面山顶去，你猜它怎么过？',
};
