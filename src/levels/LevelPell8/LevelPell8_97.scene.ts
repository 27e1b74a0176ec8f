import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '洗澡水太凉，帮他热一热',
  sprite('terrace', 'terrace', { at: [0, -60] }),
  sprite('role', 'role_1', { at: [-150, 123], size: [234, 260] }),
  sprite('hot', 'hot', { at: [-150, 163], active: false }),
  sprite('light', 'light', { at: [40, -124], active: false }),
  node(
    'mirrors',
    {},
    sprite('', 'mirror', { at: [192, -296], rotation: 45 }),
    sprite('', 'mirror', { at: [192, 48], rotation: 315 }),
  ),
  sprite('electric_torch', 'electric_torch', { at: [-176, -296] }),
);

export const texts: LevelTexts = {
  win: '光一照，水就暖了',
  over: '他一哆嗦，桶里全是波纹',
  tips: ['镜子点一下就转，光会拐到哪儿去？', '点镜子，让光先往上、再往左拐，最后点手电筒'],
  share: '洗澡水冰凉，他在木桶里直哆嗦！',
};
