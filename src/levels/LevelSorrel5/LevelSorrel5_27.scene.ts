import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '坐车好无聊，给她找点乐子吧',
  sprite('train', 'train', { at: [0, -60] }),
  sprite('girl', 'girl1', { at: [-120, -170] }),
  sprite('candy', 'candy', { at: [150, -105] }),
  sprite('bt', 'bt', { at: [150, -102] }, caption('看视频', { at: [0, -62], color: '#ffffff' })),
);

export const texts: LevelTexts = {
  win: '有棒棒糖吃，一点也不无聊啦！',
  over: '山一座接一座，她都看腻了',
  tips: ['她想吃点甜的，桌子上有什么？', '把棒棒糖拖给她；被“看视频”挡住了，就先拖开它'],
  share: '坐车好无聊，除了看视频还能干什么？',
};
