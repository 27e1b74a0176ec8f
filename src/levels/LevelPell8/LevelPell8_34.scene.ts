import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '灯不亮，演出没法开始！',
  sprite('stage', 'stage', { at: [0, -60] }),
  sprite('light', 'light', { at: [-60, 230] }),
  sprite('bulb_2', 'bulb_2', { at: [-60, -35], active: false }),
  sprite('bulb_1', 'bulb_1', { at: [198, -206] }),
  sprite('verb', 'verb', { at: [-205, -340] }),
  inFrame(sprite('curtain', 'curtain', { at: [198, -3] })),
);

export const texts: LevelTexts = {
  win: '灯泡装上了，开唱！',
  over: '灯还没亮，歌手清了三遍嗓子',
  tips: ['灯里没有灯泡。舞台上哪儿藏得住东西？', '把右边的幕布拖开，再把灯泡拖到灯上'],
  share: '舞台黑漆漆的，灯泡躲到哪儿去了？',
};
