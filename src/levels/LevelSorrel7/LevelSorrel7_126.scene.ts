import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const him = { at: [0, -75] as [number, number] };

export default levelScene(
  '别让他眨眼，帽子怪盯着呢！',
  sprite('train', 'train', { at: [0, -60] }),
  sprite('monster', 'monster', { at: [-192, -47] }),
  sprite('body', 'awake', him),
  sprite('face1', 'asleep', { ...him, active: false }),
  sprite('face2', 'disguised', { ...him, active: false }),
  node('head', { at: [0, 10], size: [160, 150] }),
  sprite('cap', 'cap', { at: [0, 64] }),
  sprite('eyedrop', 'eyedrop', { at: [-225, -335] }),
  sprite('tweezers', 'feather', { at: [-115, -335] }),
  sprite('toothpick', 'glasses', { at: [70, -335], active: false }),
  sprite('box', 'box', { at: [194, -324] }),
  sprite('blackLayer', 'black', { at: [0, -60], active: false }),
);

export const texts: LevelTexts = {
  win: '画上去的眼睛，从来不眨！',
  over: '他的眼皮越来越沉，快撑不住了',
  tips: ['盒子上画的手机在干什么？', '摇几下手机，把盒子里的眼镜摇出来，再拖到他脸上'],
  share: '帽子怪专等人眨眼，谁能撑到终点站？',
};
