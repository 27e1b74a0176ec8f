import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他憋不住了，可这是女厕所？',
  sprite('park', 'park', { at: [0, -60] }),
  sprite('doorBG', 'doorBG', { at: [0, -100] }),
  sprite('door', 'door1', { at: [0, -100] }, node('doorCheckNode', { at: [60, -20], size: [90, 120] })),
  sprite('sign1', 'sign1', { at: [0, 178] }, sprite('sign2', 'sign2'), node('signCheckNode', { size: [190, 190] })),
  sprite('man', 'man', { at: [160, -170] }),
  sprite('key', 'key', { at: [-195, -262] }),
  inFrame(sprite('trash', 'trash', { at: [-195, -250] })),
);

export const texts: LevelTexts = {
  win: '裙子是粉笔画的，擦掉就能进！',
  over: '他急得直冒汗，就是不敢进',
  tips: ['墙上的花是用什么画的？那牌子上的裙子呢？', '用手指在牌子的裙子上来回擦，把粉笔擦掉'],
  share: '只有女厕所，男生该怎么办？',
};
