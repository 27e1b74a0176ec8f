import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '一口酒也没喝，\n怎么吹出100？',
  sprite('street', 'street', { at: [0, -60] }),
  sprite('car', 'car', { at: [-100, -144] }),
  sprite(
    'policeman',
    'policeman',
    { at: [180, -70] },
    sprite('num', 'num0', { at: [-120, 32] }, node('checkNode', { size: [100, 130] })),
  ),
  sprite('boy', 'boy1', { at: [-120, -70] }),
  sprite('money', 'money', { at: [-190, -345] }),
  sprite('alcohol', 'alcohol1', { at: [10, -322] }),
  sprite('baseballbat', 'baseballbat', { at: [195, -345] }),
);

export const texts: LevelTexts = {
  win: '原来是消毒酒精闹的！',
  over: '他一张嘴，全是豆浆味',
  tips: ['除了酒，还有什么东西里有酒精？', '把酒精喷雾拖到测酒仪上，再点司机吹气'],
  share: '滴酒不沾，测酒仪怎么会叫起来？',
};
