import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '动画片开始了，快打开电视！',
  sprite('', 'den', { at: [0, -60] }),
  sprite('tv', 'tv', { at: [-70, 150] }, sprite('screen', 'screen', { active: false })),
  sprite('viewer', 'viewer', { at: [212, -100] }),
  sprite('remotecontrol', 'control', { at: [-10, -255], rotation: 35 }),
  sprite('table', 'table', { at: [-45, -240] }),
  sprite('phone', 'phone', { at: [52, -252], rotation: 24 }),
  sprite('tablet', 'tablet', { at: [-75, -215], rotation: -7 }),
  sprite('laptop', 'laptop', { at: [10, -225] }),
);

export const texts: LevelTexts = {
  win: '遥控器原来躲在桌子底下！',
  over: '片头曲都唱完一半了',
  tips: ['桌上的东西都拿开了，桌子底下看了吗？', '先后拖开笔记本电脑、平板、手机和桌子，再点遥控器'],
  share: '电视打不开，遥控器到底在哪儿？',
};
