import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '奶奶腾不出手，帮她开门',
  sprite('', 'porch', { at: [0, -60] }),
  sprite('door', 'door1', { at: [30, -72] }),
  sprite(
    'lock',
    'lock',
    { at: [210, -70] },
    sprite('scan', 'scan', { at: [0, -66], anchor: [0.5, 0], scale: [1, 0] }),
    // Above the finger that hides the lock.
    sprite('', 'groove', { at: [0, 104] }),
    sprite('bar', 'bar', { at: [-45, 104], anchor: [0, 0.5], scale: [0, 1] }),
  ),
  node('lockCheckNode', { at: [210, -70], size: [116, 176] }),
  sprite('granny', 'granny', { at: [-190, -210] }),
  sprite('bubble', 'bubble', { at: [-186, 8] }),
);

export const texts: LevelTexts = {
  win: '滴！指纹对上，奶奶到家啦！',
  over: '袋子里的菜，淋得水灵灵的',
  tips: ['这把锁没有钥匙孔，它认什么？', '按住指纹锁别松手，等它读完'],
  share: '两手都是菜，这门怎么开？',
};
