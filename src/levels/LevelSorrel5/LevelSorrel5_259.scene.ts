import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '热得直冒汗，帮她换件凉快的！',
  node(
    'mainLayer',
    {},
    sprite('dressing', 'dressing', { at: [-180, -60] }),
    sprite('window', 'window', { at: [0, 190] }),
    sprite('curtain', 'curtain1', { at: [0, 190] }),
    sprite('girl', 'girl', { at: [0, -222] }),
    sprite('clothes1', 'clothes1', { at: [-205, -30] }),
    sprite('clothes2', 'clothes2', { at: [205, -30] }),
    sprite('clothes3', 'clothes3', { at: [-420, -30] }),
  ),
);

export const texts: LevelTexts = {
  win: '小裙子一换，凉快多啦！',
  over: '她抹了把汗：还是热！',
  tips: ['左边的衣杆通到哪儿去了？', '把画面往右拖，再把左边的裙子拖给她'],
  share: '大热天，她的衣柜里只有棉袄？',
};
