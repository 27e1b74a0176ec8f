import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '淋成落汤鸡了，快给她毛巾！',
  node(
    'mainLayer',
    {},
    sprite('hall', 'hall', { at: [-180, -60] }),
    sprite(
      'windowSpr1',
      'windowSpr1',
      { at: [150, 110] },
      node('windowCheckNode', { at: [-47, 0], size: [110, 190] }, sprite('windowSpr2', 'windowSpr2')),
    ),
    sprite('towel', 'towel', { at: [-470, -80] }),
  ),
  sprite('girl', 'girl', { at: [-110, -175] }),
);

export const texts: LevelTexts = {
  win: '毛巾来了，擦擦就不冷啦！',
  over: '她抖了抖，给地板也洗了个澡',
  tips: ['那根挂杆一直通到哪儿？', '把画面往右拖，直到左边的毛巾碰到她'],
  share: '浑身湿透，手边没有毛巾，怎么办？',
};
