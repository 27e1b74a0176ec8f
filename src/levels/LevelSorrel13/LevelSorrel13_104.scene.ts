import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '好想吃苹果，可是太高了',
  sprite('', 'hill', { at: [0, -60] }),
  sprite('tree', 'tree', { at: [10, 70] }),
  sprite('boy', 'boy', { at: [-114, -22] }),
  sprite('apple1', 'apple', { at: [-206, 196], in: 'appleArr' }),
  sprite('apple2', 'apple', { at: [-60, 244], in: 'appleArr' }),
  sprite('apple3', 'apple', { at: [66, 182], in: 'appleArr' }),
  sprite('apple4', 'apple', { at: [190, 220], in: 'appleArr' }),
  sprite('sheep', 'sheep', { at: [160, -270] }),
  sprite('beat', 'beat', { at: [-170, -282] }),
);

export const texts: LevelTexts = {
  win: '苹果落地，一口咬下去真甜！',
  over: '小羊抬头看看：我也够不着',
  tips: ['地上的东西，哪一件能飞上去？', '在球拍上往上一划，再点掉下来的苹果'],
  share: '苹果太高够不着，你有什么妙招？',
};
