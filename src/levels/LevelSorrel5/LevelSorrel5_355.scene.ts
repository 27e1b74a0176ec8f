import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '宠物医生靠什么吃饭？',
  node(
    'mainLayer',
    {},
    sprite('street', 'street', { at: [180, -60] }),
    sprite('home', 'home', { at: [-130, -76] }),
    sprite('ghost', 'ghost', { at: [560, -150] }),
    sprite('man', 'man1', { at: [100, -120] }, node('mouthCheckNode', { at: [0, 88], size: [120, 80] })),
  ),
);

export const texts: LevelTexts = {
  win: '本事再大，吃饭也得张嘴！',
  over: '医生笑了笑：这题不收挂号费',
  tips: ['吃饭的时候，他脸上哪儿最忙？', '点医生的嘴'],
  share: '给小猫看病的他，饭碗在哪儿？',
};
