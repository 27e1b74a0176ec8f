import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '水里的小鱼，啥时候会口渴？',
  sprite('classroom', 'classroom', { at: [0, -60] }),
  sprite(
    'calendar',
    'calendar',
    { at: [165, 175] },
    label('title', '2', { at: [0, -22], fontSize: 76, bold: true, color: '#6b4226' }),
  ),
  sprite('clock', 'clock', { at: [-155, 175] }),
  sprite('hour', 'hour', { at: [-155, 179], rotation: 305 }),
  sprite('minute', 'minute', { at: [-155, 179], rotation: 60, leastGrip: 90 }),
  sprite('fishtank', 'fishtank', { at: [0, -215] }),
  node('checkNode', { at: [0, -235], size: [398, 232] }),
  sprite('fish', 'fish', { at: [20, -235] }, sprite('wish', 'wish', { at: [30, 100], active: false })),
);

export const texts: LevelTexts = {
  win: '一离开水就渴，快放它回去！',
  over: '小鱼甩甩尾巴：刚喝饱',
  tips: ['小鱼泡在哪儿？离开那儿会怎样？', '把小鱼拖出水面'],
  share: '鱼缸里的小鱼，会不会也想喝水？',
};
