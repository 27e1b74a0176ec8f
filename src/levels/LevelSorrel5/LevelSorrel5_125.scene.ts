import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '快把石膏上的铅笔画弄掉',
  node(
    'mainLayer',
    {},
    sprite('room', 'room', { at: [180, -60] }),
    sprite(
      'girl',
      'girl',
      { at: [-120, -265], anchor: [0.5, 0] },
      sprite('plaster', 'plaster', { at: [180, 148] }, sprite('leg', 'leg', { at: [22, -36] })),
    ),
    sprite('chopsticks', 'chopsticks', { at: [-200, -345] }),
    sprite('water', 'water', { at: [-15, -335] }),
    sprite('pen', 'pen', { at: [170, -345] }),
    sprite('rubber', 'rubber', { at: [395, -345] }),
  ),
);

export const texts: LevelTexts = {
  win: '擦干净啦，骨头也快快长好！',
  over: '小乌龟趴在石膏上，当床睡',
  tips: ['铅笔画，当然要用橡皮。橡皮在哪里？', '把画面往左拖，用右边的橡皮来回擦石膏'],
  share: '是谁在石膏上画了一只乌龟？快来帮她擦掉！',
};
