import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '谁在衣柜里打喷嚏？帮帮他',
  sprite('bg', 'bg', { at: [0, -60] }),
  sprite('firstWardrobe', 'inside', { at: [-150, -25] }),
  sprite('secondWardrobe', 'shelves', { at: [150, -25] }),
  sprite('face', 'face', { at: [-150, -105], active: false }),
  sprite('firstDoor', 'sneezing', { at: [-150, -25] }),
  sprite('secondDoor', 'closed', { at: [150, -25] }),
  sprite('ghostHand', 'ghostHand', { at: [-55, -121], active: false }),
  sprite('flashlight', 'flashlight', { at: [0, -116], active: false }),
  sprite('hand', 'hand', { at: [-88, -230] }),
  sprite('boy', 'boy', { at: [-150, -275] }),
  sprite('girl', 'girl', { at: [215, -280] }),
  sprite('feces', 'ball', { at: [95, -355] }),
  sprite('tissue', 'tissue', { at: [150, -34], active: false }),
  sprite('smell', 'smell', { at: [0, 15], active: false }, caption('谢谢！', { at: [0, 10], fontSize: 38 })),
);

export const texts: LevelTexts = {
  win: '小鬼感冒了，擦擦鼻涕就好！',
  over: '又一声“阿嚏”，柜门都抖了抖',
  tips: ['流鼻涕的时候最需要什么？', '点一下左边的柜门，再点一下右边的，把纸巾拖给小鬼'],
  share: '衣柜里传来一声“阿嚏”，你敢开门吗？',
};
