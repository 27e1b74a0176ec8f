import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '礼物要保密，别让他们偷看',
  sprite('room', 'room', { at: [0, -60] }),
  inFrame(
    sprite('people1', 'people1', { at: [-210, 115] }),
    sprite('people2', 'people2', { at: [-75, 140] }),
    sprite('people3', 'people3', { at: [60, 125] }),
    sprite('people4', 'people4', { at: [190, 145] }),
    sprite('', 'screen', { at: [0, -65] }),
    sprite('boy', 'boy', { at: [310, -70] }, sprite('bubble', 'bubble', { at: [-150, 130], active: false })),
  ),
  sprite('shyness', 'shyness', { at: [170, 100], active: false }),
  sprite('girl', 'girl', { at: [0, -270] }, node('girlCheckNode', { at: [0, 60], size: [150, 150] })),
  sprite('fart', 'fart', { at: [105, -130], active: false }),
  sprite('hat', 'hat', { at: [-230, -356] }),
  sprite('clothes', 'clothes', { at: [-228, -252] }),
  sprite('banana', 'banana', { at: [200, -250] }),
  sprite('telescope', 'telescope', { at: [228, -358] }),
);

export const texts: LevelTexts = {
  win: '作业还没写，溜得真快！',
  over: '墙头看台，座无虚席',
  tips: ['画面最右边，露出了一本什么？', '把右边只露出一点的老师拖到屋子中间'],
  share: '四个小朋友偷看礼物，谁管得住？',
};
