import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '用水果拼一张笑脸',
  sprite('table', 'table', { at: [0, -60] }),
  sprite(
    'face',
    'face',
    { at: [0, 66] },
    node('eyeNode', { at: [0, -52], size: [190, 90] }),
    node('mouthNode', { at: [0, 82], size: [200, 80] }),
  ),
  sprite('eye', 'eye', { at: [-150, -300] }),
  sprite('mouth', 'mouth', { at: [135, -300] }),
);

export const texts: LevelTexts = {
  win: '倒过来看，笑得真甜！',
  over: '松饼都快凉了，还没等到笑脸',
  tips: ['松饼上的坑，正放着像什么脸？', '把樱桃和香蕉拖进坑里，再把手机倒过来'],
  share: '这张苦瓜脸，怎么才会笑？',
};
