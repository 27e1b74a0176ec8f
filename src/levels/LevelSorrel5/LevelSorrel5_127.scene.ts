import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const body: [number, number] = [45, -90];

export default levelScene(
  '三十八度！快让她凉快凉快',
  node(
    'mainLayer',
    {},
    sprite('beach', 'beach', { at: [180, -60] }),
    sprite('girl', 'girl', { at: body }),
    sprite('pants', 'pants', { at: body }),
    sprite('shoes', 'shoes', { at: body, active: false }),
    sprite('skirt', 'skirt', { at: body }),
    sprite('scarf', 'scarf', { at: body, active: false }),
    sprite('hat', 'hat', { at: body, active: false }),
    sprite('clothe1', 'clothe1', { at: [-205, 40] }),
    sprite('clothe2', 'clothe2', { at: [-205, -150] }),
    sprite('bt1', 'bt1', { at: [395, -90] }),
    sprite('bt2', 'bt2', { at: [545, -90] }),
  ),
);

export const texts: LevelTexts = {
  win: '一身轻松，去打沙滩排球咯！',
  over: '太阳乐开了花，她快蒸熟了',
  tips: ['她脚下这台机器，按钮在哪儿？', '把画面往左拖，点红色的减号，把厚衣服一件件减掉'],
  share: '大热天的，她怎么还穿着大衣？',
};
