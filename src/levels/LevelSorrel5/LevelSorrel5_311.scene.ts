import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '玩具风扇断了线，帮它通上电',
  sprite('class', 'class', { at: [0, -60] }),
  sprite('curtain', 'curtain1', { at: [-40, 165] }),
  sprite('girl', 'girl', { at: [-155, -45] }),
  sprite('kit', 'kit', { at: [0, -290] }),
  sprite('fan1', 'fan1', { at: [185, -85] }),
  sprite('fan2', 'fan2', { at: [185, -30] }),
  node('fanCheckNode1', { at: [-70, -290], size: [130, 130] }),
  node('fanCheckNode2', { at: [110, -290], size: [130, 130] }),
);

export const texts: LevelTexts = {
  win: '两根手指搭桥，玩具风扇转啦！',
  over: '风扇不转，她只好自己吹',
  tips: ['什么东西能同时碰到两片铜片？', '用两根手指同时按住两片铜片'],
  share: '玩具风扇断了线，拿什么来搭桥？',
};
