import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '帮小熊拨通它自己的号码',
  sprite('forest', 'forest', { at: [0, -60] }),
  sprite('phone', 'phone1', { at: [0, -60] }),
  node(
    'layer1',
    {},
    sprite('number', 'number', { at: [0, 122] }, sprite('numCheckNode', 'silver', { at: [78, 0] })),
    keypad('numBG', {
      at: [0, -158],
      scale: 0.8,
      keys: '123456789*0#',
      last: '',
      columns: 4,
      longest: 11,
      empty: '',
    }),
  ),
  sprite('ghost', 'ghost', { at: [0, -120], active: false }),
  node(
    'layer2',
    { active: false },
    sprite('btNo', 'btNo', { at: [-110, -290] }),
    sprite('btYes', 'btYes', { at: [110, -290] }),
  ),
);

export const texts: LevelTexts = {
  win: '刮开银色涂层，号码就在手机上！',
  over: '小熊竖着耳朵，铃声没响',
  tips: ['手机上贴着“我的号码”，银色下面是什么？', '在银色涂层上来回擦，号码出来后点“确定”'],
  share: '小熊忘了自己的手机号，怎么办？',
};
