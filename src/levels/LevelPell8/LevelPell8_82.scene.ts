import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '存钱罐里有几枚硬币？',
  sprite('nursery', 'nursery_1', { at: [0, -60] }),
  sprite('pig', 'pig_1', { at: [0, -46] }),
  sprite('coin', 'coin', { at: [0, -92], active: false }),
  numberPad('textNum', { at: [0, -298] }),
);

export const texts: LevelTexts = {
  win: '九枚！够买糖葫芦啦',
  over: '她小声数着：一枚、两枚……',
  tips: ['小猪已经有一道裂缝了，再给它几下？', '快速连点三下小猪，数出9枚硬币，输入9'],
  share: '小猪存钱罐哗啦响，里面有多少？',
};
