import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const bottle = (name: string, x: number) => [
  sprite(
    'coke',
    'coke',
    { at: [x, -170], in: 'cokeArr' },
    label('Label', [...name].join('\n'), { at: [0, -60], fontSize: 40, lineHeight: 43, bold: true, color: '#fff6e2' }),
  ),
  sprite('blot', 'blot', { at: [x, -228], in: 'blotArr', leastGrip: 290 }),
];

export default levelScene(
  '哪瓶是正宗的嗝嗝可乐？验一验',
  sprite('stadium', 'stadium', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-8, 66] }),
  sprite('inside', 'inside', { at: [0, -238] }),
  ...bottle('嗝嗝可乐', 69),
  ...bottle('哥哥可乐', -207),
  ...bottle('嗝嗝可笑', -69),
  ...bottle('格格可乐', 207),
  sprite('icebox', 'icebox', { at: [0, -375] }),
);

export const texts: LevelTexts = {
  win: '嗝——就是这个味儿！',
  over: '全场喊加油，她只想喊口渴',
  tips: ['霜下面盖着什么？', '用手指来回擦，把第三瓶上的霜擦掉'],
  share: '四瓶可乐只有一瓶是真的，你认得出吗？',
};
