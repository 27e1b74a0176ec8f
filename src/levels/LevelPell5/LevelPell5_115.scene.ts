import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '小狗钻进沙堡了，快叫它出来',
  sprite('', 'beach', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-186, -90] }),
  sprite('house', 'house_1', { at: [90, -120] }),
  sprite('dog', 'dog', { at: [90, -85], active: false }),
);

export const texts: LevelTexts = {
  win: '沙堡一塌，汪汪跳出来！',
  over: '汪！城堡的主人不想出门',
  tips: ['沙子堆的墙，经得起敲吗？', '在沙堡上快速连点五下'],
  share: '沙堡没有门，里面却汪汪叫！',
};
