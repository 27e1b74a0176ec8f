import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '快，男厕所在哪儿？',
  node(
    'mainLayer',
    {},
    sprite('', 'airport', { at: [180, -60] }),
    sprite('door1', 'female', { at: [130, -70] }),
    sprite('door2', 'male', { at: [510, -70] }),
    sprite('man', 'man', { at: [-150, -205] }),
  ),
);

export const texts: LevelTexts = {
  win: '呼——总算赶上了！',
  over: '再找找，他快憋不住啦',
  tips: ['走廊到头了吗？', '把画面往左拖，再点男厕所的门'],
  share: '十万火急！他憋得满头大汗',
};
