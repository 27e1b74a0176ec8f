import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '让铁掌大师出个洋相！',
  node(
    'mainlayer',
    {},
    sprite('dojo', 'dojo', { at: [0, -60] }),
    sprite('role_1', 'role_1', { at: [60, -70] }, nameTag('A', [0, 190])),
    sprite('brick_1', 'brick_1', { at: [60, -325] }),
    sprite('brick_2', 'brick_2', { at: [60, -228] }),
    sprite('effects', 'effects', { at: [60, -215], active: false }),
    sprite('pipe', 'pipe', { at: [-396, -270] }),
  ),
  customTextManager({ inputBoxesPos: [[0, -70]] }),
);

export const texts: LevelTexts = {
  win: '咣！大师震得直哆嗦',
  over: '大师吹了吹手掌：就这些？',
  tips: ['木牌指的那边，放着什么？', '把画面往右拖，把铜锣拖到砖头上，再点大师'],
  share: '铁掌大师，也有劈不开的东西',
};
