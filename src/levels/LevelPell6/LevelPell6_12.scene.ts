import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '该写作业了，他还在看直播！',
  sprite('', 'room', { at: [0, -60] }),
  sprite('tv', 'tv', { at: [0, 77] }),
  sprite('face', 'face1', { at: [0, 92] }),
  node('collider', { at: [0, 92], size: [270, 270] }),
  sprite('photo', 'photo', { at: [-190, -215] }),
  sprite('man', 'man', { at: [90, -265] }),
);

export const texts: LevelTexts = {
  win: '主播竟然是妈妈？快写作业！',
  over: '他又给主播点了一百个赞',
  tips: ['老虎脸是画上去的，底下是谁？', '在屏幕里的老虎脸上来回擦'],
  share: '这位老虎主播，到底是谁？',
};
