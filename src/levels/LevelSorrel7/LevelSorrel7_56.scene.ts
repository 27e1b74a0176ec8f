import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '不管什么“yu”，钓上来就行',
  sprite('ice', 'ice', { at: [0, -60] }),
  sprite('man', 'man', { at: [195, 90] }),
  inFrame(sprite('water', 'water', { at: [110, -115] }, node('boyCheckNode', { size: [290, 130] }))),
  sprite('ghost', 'ghost', { at: [185, -50], active: false }),
  sprite('boy', 'boy1', { at: [-80, 0] }, node('angler', { at: [-90, -20], size: [170, 250] })),
  sprite('worm', 'worm', { at: [-215, -310] }),
  sprite('shuttleecock', 'shuttleecock', { at: [70, -320] }),
  sprite('cake', 'cake', { at: [-75, -325] }),
  sprite('circle', 'circle', { at: [210, -315] }),
);

export const texts: LevelTexts = {
  win: '羽毛球的“羽”，也念yu！',
  over: '冰洞里的鱼，都放假去了',
  tips: ['哪样东西的名字，第一个字念yu？', '把羽毛球拖到冰洞里'],
  share: '冰洞里没有鱼，还能钓到什么“yu”？',
};
