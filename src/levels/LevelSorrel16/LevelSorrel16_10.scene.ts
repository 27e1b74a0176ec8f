import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const jump = (name: string, text: string, x: number) =>
  sprite(name, name, { at: [x, -366] }, caption(text, { fontSize: 38, color: '#fff' }));

export default levelScene(
  '帮小狗走到对面去',
  sprite('', 'canyon', { at: [0, -60] }),
  sprite('mountain1', 'mountain', { at: [-210, -200] }),
  sprite('mountain2', 'mountain', { at: [210, -200], scale: [-1, 1] }),
  sprite('', 'bone', { at: [278, -2] }),
  sprite('dog', 'dog1', { at: [-205, 58] }),
  jump('bt1', '往上跳', -205),
  jump('bt2', '往前跳', 205),
);

export const texts: LevelTexts = {
  win: '地球是圆的，绕一圈就到！',
  over: '对面那根骨头，闻得到吃不着',
  tips: ['前面没有路，那后面呢？', '按住小狗往左一划，让它掉头绕一圈'],
  share: '山谷跳不过去，小狗怎么到对面？',
};
