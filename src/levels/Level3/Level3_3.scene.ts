import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const ring = { active: false, in: 'circleArray' };

export default levelScene(
  '两个存钱罐，哪儿不一样？',
  sprite('', 'shelves', { at: [0, -60] }),
  sprite('pig1', 'pig', { at: [0, 112], in: 'pigArray' }, sprite('', 'circle', { at: [-40, -31], ...ring })),
  sprite('pig2', 'pig', { at: [0, -228], in: 'pigArray' }, sprite('', 'circle', { at: [-40, -31], ...ring })),
);

export const texts: LevelTexts = {
  win: '转过来看，花纹不一样！',
  over: '两只小猪叮当响，就是不说',
  tips: ['这一面一模一样，那另一面呢？', '在两个存钱罐上各划一下，再点其中一个'],
  share: '两个一样的存钱罐，其实不一样？',
};
