import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** All sand has run down. */
const hourglass = (name: string, glass: string, at: [number, number], scale: number) =>
  node(
    name,
    { at, scale, size: [170, 290] },
    sprite('stream', 'stream', { active: false }),
    sprite('sand_1', 'sand', { at: [0, 57], fill: 'up', fillRange: 0 }),
    sprite('sand_2', 'sand', { at: [0, -57], rotation: 180, fill: 'up', fillStart: 1, fillRange: -1 }),
    sprite('glass', glass),
  );

export default levelScene(
  '魔药要熬9秒，用沙漏来计时',
  sprite('potion', 'brewing', { at: [0, -60] }),
  label('timeLab', 'Time：00:00', { at: [0, 254], fontSize: 36, bold: true, color: '#fff3c4' }),
  hourglass('stand_1', 'glass_1', [-190, -254], 1),
  hourglass('stand_2', 'glass_2', [205, -283], 0.8),
);

export const texts: LevelTexts = {
  win: '5加2加2，九秒火候正好！',
  over: '魔药冒了个绿泡泡，火候不对',
  tips: ['沙漏漏完了还能再翻。5秒和2秒，怎么凑成9秒？', '5秒的点一次，2秒的点两次，每次漏完再点'],
  share: '只有5秒和2秒的沙漏，怎么量出9秒？',
};
