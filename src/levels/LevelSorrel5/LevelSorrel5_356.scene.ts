import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '货车高了一点点，怎么过去？',
  sprite('', 'road', { at: [0, -60] }),
  inFrame(
    sprite('home', 'home', { at: [-155, 98] }),
    sprite('people', 'people', { at: [15, 4], scale: 0.65 }),
    sprite(
      'car',
      'car1',
      { at: [-105, -190] },
      node('tyreCheckNode1', { at: [-92, -108], size: [110, 110] }),
      node('tyreCheckNode2', { at: [92, -108], size: [110, 110] }),
      sprite('air', 'air', { at: [0, -110], opacity: 0 }),
    ),
    sprite('fence', 'fence', { at: [200, -150] }),
    sprite('line', 'line', { at: [-105, -67] }),
  ),
);

export const texts: LevelTexts = {
  win: '放掉一点气，正好过去！',
  over: '车上的西瓜也缩了缩脖子',
  tips: ['车身压不扁，车上什么是鼓鼓的？', '快速连点五下货车的轮胎，给它放气'],
  share: '货车卡在桥洞前，司机急坏了！',
};
