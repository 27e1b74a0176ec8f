import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const piece = (name: string, x: number, y: number, rotation: number) => sprite(name, name, { at: [x, y], rotation });

export default levelScene(
  '宝藏洞的石门打不开！',
  sprite('bg1', 'bg1', { at: [0, -60] }),
  node(
    'doorway',
    { at: [0, -24], size: [400, 482], clips: true },
    sprite('bg3', 'bg3', { size: [400, 482] }),
    sprite('bg2', 'bg2', { size: [400, 482] }),
    sprite('light', 'light', { opacity: 0 }),
  ),
  sprite(
    'face',
    'face',
    { at: [0, -15] },
    piece('face1', -78, 62, 90),
    piece('face2', 78, 62, 180),
    piece('face3', 0, -82, 270),
  ),
  sprite('role', 'role_1', { at: [185, -268] }),
);

export const texts: LevelTexts = {
  win: '脸正了，门开了！',
  over: '石门哼了一声，就是不开',
  tips: ['石头脸的眼睛和嘴巴是不是长歪了？', '点眼睛和嘴巴，把它们都转正'],
  share: '石门上的怪脸，怎么看都不对劲！',
};
