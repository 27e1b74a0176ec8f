import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

const duck = (x: number, y: number) => sprite('', 'duck', { at: [x, y], in: 'duckArray' });

export default levelScene(
  '河边一共有几只鸭子？',
  node(
    'layer',
    {},
    sprite('pond', 'pond', { at: [0, 60] }),
    duck(-214, 50),
    duck(-16, -80),
    duck(178, -30),
    duck(-370, -80),
    duck(370, -80),
    sprite('bush', 'bush', { at: [-154, 40] }),
    sprite('stone', 'stone', { at: [36, -105] }),
    sprite('barrel', 'barrel', { at: [232, -35] }),
  ),
  numberPad('pad', { at: [0, -320] }),
);

export const texts: LevelTexts = {
  win: '三只躲猫猫，两只溜出了画面！',
  over: '鸭子们游来凑热闹：数谁呢？',
  tips: ['河岸到屏幕边上就没有了吗？', '把画面往左拖，再往右拖，两头各有一只，加上藏着的三只，输入5'],
  share: '这群鸭子太会躲，你数得清吗？',
};
