import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const disturb = (number: number, picture: string, x: number) =>
  sprite(`disturb${number}`, picture, { at: [x, -345], in: 'disturbs' });

export default levelScene(
  '机器人没电了，快让它动起来！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('frame', 'frame', { at: [175, 195] }),
  sprite('box2', 'cabinet', { at: [-165, 150] }),
  sprite('girl', 'girl1', { at: [-205, -165] }),
  sprite('box1', 'toys', { at: [-205, -345] }),
  disturb(1, 'battery', -65),
  disturb(2, 'coffee', 60),
  disturb(3, 'pillow', 195),
  // The cable comes out of the wall of the cabinet.
  node(
    '',
    { at: [20, 0], size: [560, 600], clips: true },
    sprite('electricity', 'plug', { at: [-205, 150] }, sprite('', 'cable', { at: [-235, 144] })),
  ),
  sprite('door', 'door', { at: [-165, 150] }),
  // Its prongs go into his head.
  sprite('boy', 'boy1', { at: [202, -130] }),
  sprite('bt', 'button', { at: [0, 215] }),
);

export const texts: LevelTexts = {
  win: '电一充上，它就跳起舞来！',
  over: '机器人梦见自己在跳舞',
  tips: ['柜门上没有把手，用什么打开？', '点一下“开”，再把柜子里的插头拖给机器人'],
  share: '机器人趴窝了，谁能叫醒它？',
};
