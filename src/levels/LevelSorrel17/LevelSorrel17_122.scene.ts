import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '沙漠里，上哪儿找水？',
  sprite('desert', 'desert', { at: [0, -60] }),
  sprite('cactus', 'cactus', { at: [-195, -30] }),
  sprite('boy', 'boy1', { at: [60, -115] }, node('checkNode', { at: [26, -88], size: [110, 140] })),
  sprite('bowl', 'bowl1', { at: [-130, -335] }),
);

export const texts: LevelTexts = {
  win: '原来水瓶一直带在身上！',
  over: '小蜥蜴路过，也直吐舌头',
  tips: ['出门的时候，他把水瓶塞哪儿了？', '点他腿边的大口袋，水瓶就在里面'],
  share: '太阳这么毒，他渴得快哭了！',
};
