import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const item = { in: 'itemArray' };

export default levelScene(
  '快把这对翅膀藏起来！',
  sprite('', 'room', { at: [0, -60] }),
  sprite('item1', 'wing', { at: [0, 130], ...item }),
  sprite('item2', 'box', { at: [150, -310], ...item }),
  sprite('item3', 'woman', { at: [-130, -240], ...item }),
);

export const texts: LevelTexts = {
  win: '拖出屏幕，谁也看不见啦！',
  over: '翅膀扑棱一下，谁都看见了',
  tips: ['屋里没有地方藏，那屏幕外呢？', '把翅膀拖到屏幕外面'],
  share: '这么大一对翅膀，能往哪儿藏？',
};
