import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '银幕上的坏蛋太凶，吓跑他',
  sprite('den', 'den', { at: [0, -60] }),
  sprite('curtain', 'curtain', { at: [20, 155] }),
  sprite('ghost', 'ghost1', { at: [120, 146] }),
  sprite('gesture', 'gesture1', { at: [-85, 140], active: false }),
  node('handCheckNode', { at: [-85, 140], size: [190, 220] }),
  sprite('light', 'light', { at: [20, -150] }),
  node('projector', { at: [-25, -290], size: [170, 90] }),
  sprite('boy', 'boy', { at: [-176, -225] }),
  sprite('hand', 'hand1', { at: [-132, -228], anchor: [0.5, 0.86] }),
  sprite('face', 'face', { at: [-85, -95], active: false }),
  sprite('bt', 'bt', { at: [225, -310] }),
);

export const texts: LevelTexts = {
  win: '一只手演恐龙，坏蛋腿都软了！',
  over: '你越怕，坏蛋演得越起劲',
  tips: ['把手伸进光里，银幕上会多出什么？', '按住男孩的手往右一划，让它伸进光里，再点银幕上的手影'],
  share: '电影里的坏蛋，也能被吓跑？',
};
