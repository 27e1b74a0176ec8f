import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const card = (name: string, x: number) => sprite(name, 'cardBG', { at: [x, -50] });

export default levelScene(
  '翻出小兔牌！可她总会换牌',
  sprite('tent', 'tent', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [0, 14] }, node('eyeNode', { at: [0, 96], size: [130, 130] })),
  inFrame(
    sprite(
      'desk',
      'desk',
      { at: [0, -270] },
      card('card1', -192),
      card('card2', -64),
      card('card3', 64),
      card('card4', 192),
      sprite('money', 'money', { at: [-176, 76] }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '她看不见，小兔就溜不掉啦！',
  over: '小兔躲在牌背后，捂着嘴笑',
  tips: ['她怎么知道你翻哪张牌？', '把丝巾拖到她眼睛上，再点开两张牌'],
  share: '魔术师的牌，翻一张换一张！',
};
