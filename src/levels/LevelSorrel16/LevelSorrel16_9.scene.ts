import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** From the neck to before the breast: the other one stands there, or their necks cross, which looks like a heart as well. */
const front = (name: string, x: number) => node(name, { at: [x, 40], size: [174, 170] });

export default levelScene(
  '爱心藏在哪儿？让它现身！',
  sprite('', 'lagoon', { at: [0, -60] }),
  sprite('heart', 'heart', { opacity: 0 }),
  inFrame(
    sprite('animal3', 'animal3', { at: [192, 122] }),
    sprite('animal1', 'animal1', { at: [24, 66] }, front('checkNode1', -50)),
    sprite('animal4', 'animal4', { at: [-190, -270] }),
    sprite('animal5', 'animal5', { at: [-10, -330] }),
    sprite('animal2', 'animal2', { at: [176, -196] }, front('checkNode2', 50)),
  ),
);

export const texts: LevelTexts = {
  win: '脸对脸，正好一颗心！',
  over: '青蛙说：我只有一颗小蛙心',
  tips: ['谁的脖子弯弯的，像半颗心？', '把弯脖子的两只火烈鸟拖到一起，脸对着脸'],
  share: '湖里有一颗心，细心的人才看得见！',
};
