import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const stations = ['成都', '拉萨', '昆明', '广州'];

export default levelScene(
  '追着夕阳坐到底，填上终点站',
  sprite('platform', 'platform', { at: [0, -60] }),
  sprite('sun', 'sun', { at: [-126, 166] }),
  sprite('board', 'board', { at: [118, 48] }, node('checkNode', { at: [61, 174], size: [146, 90] })),
  sprite('compass', 'compass', { at: [205, -190] }),
  sprite('boy', 'boy', { at: [-100, -165] }),
  ...row(4, 138, (x, index) =>
    sprite('', 'bt', { at: [x, -360], in: 'btArr' }, caption(stations[index], { color: '#fffdf7' })),
  ),
);

export const texts: LevelTexts = {
  win: '一直往西，拉萨到啦！',
  over: '夕阳回头看他：跟上呀',
  tips: ['太阳往哪边落？那边最远的是哪一站？', '西边最远的是拉萨，把“拉萨”拖到站牌上'],
  share: '追着夕阳一直坐，会坐到哪儿？',
};
