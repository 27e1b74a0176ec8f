import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪幅画是我画的？找出证据来',
  sprite('studio', 'studio', { at: [0, -60] }),
  sprite('proof', 'proof', { at: [150, 88] }),
  sprite('painter', 'painter', { at: [-160, -228] }),
  sprite('pic2', 'pic2', { at: [-145, 170] }),
  sprite('pic3', 'pic3', { at: [130, -88] }),
  sprite('pic1', 'pic1', { at: [150, 160] }),
);

export const texts: LevelTexts = {
  win: '墙上写着呢：小美画的！',
  over: '三幅画眼巴巴的，等着认亲',
  tips: ['画上没写名字，还能写在哪儿？', '把右上角那幅画拖开，看看墙上'],
  share: '三幅画都没写名字，怎么找出小美那幅？',
};
