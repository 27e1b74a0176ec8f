import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '灯好好的，开关去哪儿了？',
  node(
    'mainLayer',
    {},
    sprite('room', 'room', { at: [180, -60] }),
    sprite('bulb', 'bulb2', { at: [20, 130] }),
    sprite('light', 'light', { at: [20, 215] }),
    sprite('bt2', 'btOn', { at: [-185, -135] }),
    sprite('bt1', 'btOn', { at: [480, 60] }, caption('摇床', { at: [0, -90], color: '#6b4226' })),
    sprite('sofa', 'sofa', { at: [470, -250] }),
    sprite('bed', 'bed', { at: [-85, -205] }, sprite('quilt', 'quilt1', { at: [50, -15] })),
    sprite('screwdriver', 'screwdriver', { at: [215, -345] }),
    sprite('blackLayer', 'black', { at: [180, -60] }),
  ),
);

export const texts: LevelTexts = {
  win: '开关躲在床后面，亮啦！',
  over: '灯泡干瞪眼，一点光也没有',
  tips: ['顺着灯上的电线找，它通到哪儿了？', '把床往右拖开，点一下墙上的开关'],
  share: '黑灯瞎火的，开关到底躲在哪儿？',
};
