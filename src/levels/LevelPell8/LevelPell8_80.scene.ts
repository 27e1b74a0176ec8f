import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** The cannon turns here; the signs hang where its shots go at 55 and at 35 degrees. */
const [X, Y] = [-222, -172];
const HEIGHT = 182;
const sign = (name: string, degrees: number) =>
  sprite(name, 'add', { at: [X + HEIGHT / Math.tan((degrees * Math.PI) / 180), Y + HEIGHT] });

export default levelScene(
  '一个数都不能少，想办法让算式成立',
  sprite('ship', 'ship', { at: [0, -60] }),
  sprite('gunner', 'gunner_1', { at: [168, -244] }),
  sprite('equation', 'equation', { at: [26, Y + HEIGHT] }),
  sign('add_1', 55),
  sign('add_2', 35),
  inFrame(
    node(
      'cannonParent',
      { at: [X, Y], size: [230, 150], anchor: [0.35, 0.5] },
      sprite('smoke', 'smoke', { at: [166, 0], active: false }),
      sprite('ball', 'ball', { at: [104, 0] }),
      sprite('cannon', 'cannon', { at: [42, 0], size: [208, 96] }),
    ),
  ),
  sprite('car', 'car', { at: [X + 2, Y - 40] }),
);

export const texts: LevelTexts = {
  win: '乘号歪一歪，成了加号！',
  over: '小海盗挠挠头：还不等于12',
  tips: ['大炮能转，点一下就开炮，打哪儿好呢？', '拖着炮口转，对准乘号，再点大炮，两个都打成加号'],
  share: '一门大炮，怎么帮你做算术题？',
};
