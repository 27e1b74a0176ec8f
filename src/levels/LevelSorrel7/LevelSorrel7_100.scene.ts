import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '送她一份会跳的礼物',
  sprite('party', 'party', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-190, -110] }),
  sprite('girl', 'girl1', { at: [165, -60] }),
  sprite('hair', 'hair1', { at: [165, -60] }),
  sprite('spring', 'spring', { at: [-215, -340] }),
  sprite('belt', 'belt', { at: [-20, -228] }),
  sprite('bomb', 'bomb', { at: [215, -335] }),
  sprite('box', 'box1', { at: [-5, -338] }),
);

export const texts: LevelTexts = {
  win: '嘣！惊喜自己跳出来啦！',
  over: '她等得自己先蹦了两下',
  tips: ['什么东西一松手就会跳？', '把弹簧拖进盒子，再把腰带拖到盒子上，最后把盒子拖给女孩'],
  share: '什么礼物，一打开就会跳？',
};
