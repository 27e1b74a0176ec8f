import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const plate = (name: string, place: string, x: number) =>
  sprite(name, 'bt', { at: [x, -355], in: 'btArr' }, caption(place));

export default levelScene(
  '不坐车，她怎么马上到海边？',
  sprite('place', 'town', { at: [0, -60] }),
  sprite('man', 'man', { at: [150, 165] }),
  sprite('girl2', 'girl2', { at: [205, 150] }),
  sprite(
    'busstation',
    'busstation',
    { at: [-190, -70] },
    node('busstationCheckNode', { at: [0, 112], size: [170, 90] }),
  ),
  inFrame(sprite('taxi', 'taxi', { at: [163, -207] }, node('taxiCheckNode', { size: [170, 120] }))),
  sprite('girl1', 'girl1', { at: [-70, -165] }),
  plate('bt4', '海边', 70),
  plate('bt1', '学校', -210),
  plate('bt2', '菜场', -70),
  plate('bt3', '雪山', 210),
);

export const texts: LevelTexts = {
  win: '站牌写着海边，她就在海边！',
  over: '浪花拍着手：快来，快来！',
  tips: ['怎么知道她现在在哪一站？', '把“海边”拖到站牌的空白处'],
  share: '一步没走，她就到海边了！',
};
