import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他想当她的健身搭档，帮帮他',
  node(
    'mainLayer',
    {},
    sprite('', 'gym', { at: [180, -60] }),
    sprite('sofa', 'sofa', { at: [-116, -226] }),
    sprite('girl', 'girl', { at: [186, -110] }),
    sprite('boy', 'boy1', { at: [-110, -186] }),
    sprite('barbell', 'barbell', { at: [510, -330] }),
  ),
);

export const texts: LevelTexts = {
  win: '一起举铁，搭档就是你了！',
  over: '她瞄了眼沙发：这叫健身？',
  tips: ['健身房只有这么大吗？右边还有什么？', '把画面往左拖，再把右边的杠铃拖给他'],
  share: '想和她一起健身，光坐着可不行！',
};
