import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const day = (name: string, index: number) => {
  const [column, isSecondRow] = [index % 4, index > 3];
  return sprite(
    `Button${index + 1}`,
    'calendar',
    { at: [(isSecondRow ? -140 : -207) + column * 138, isSecondRow ? -310 : -150], in: 'dayItem' },
    caption(name, { at: [0, -12] }),
  );
};

export default levelScene(
  '昨天若是明天，今天就是周五。今天周几？',
  sprite('', 'hall', { at: [0, -60] }),
  sprite('friends', 'friends', { at: [0, 55] }),
  ...['周一', '周二', '周三', '周四', '周五', '周六', '周日'].map(day),
);

export const texts: LevelTexts = {
  win: '周三周日都对，谁也没算错！',
  over: '两人拍着日历：我没算错！',
  tips: ['两个人算出两天，可都说自己对？', '用两根手指同时按住“周三”和“周日”'],
  share: '昨天要是明天就好了！今天到底周几？',
};
