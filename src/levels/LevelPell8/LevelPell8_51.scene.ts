import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '兔子想偷胡萝卜，逮住它！',
  sprite('', 'farm', { at: [0, -60] }),
  sprite('rabbit', 'rabbit', { at: [-197, -110] }),
  sprite('grass', 'grass', { at: [-194, -158] }),
  sprite('cap', 'cap', { at: [207, -285] }),
  sprite('branch', 'branch', { at: [-101, -270] }),
  sprite('box', 'box_1', { at: [4, -225] }),
  node('inside', { at: [4, -285], size: [84, 80] }),
);

export const texts: LevelTexts = {
  win: '扣住啦！分它一根胡萝卜吧',
  over: '兔子抹抹嘴：谢谢招待！',
  tips: ['兔子躲在树丛后面，谁去逗它出来？', '点一下兔子，等它跑到箱子底下，马上点箱子'],
  share: '胡萝卜、木箱、小树枝，陷阱怎么才灵？',
};
