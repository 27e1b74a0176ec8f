import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const ball = (picture: string, rank: string, x: number) =>
  sprite(picture, picture, { at: [x, -125], in: 'ballArray' }, caption(rank, { at: [0, -46], fontSize: 28 }));

export default levelScene(
  '三个果冻，谁最厉害？比一比',
  sprite('kitchen', 'kitchen', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [0, -15] }),
  sprite('table', 'table', { at: [0, -270] }),
  sprite('shirt', 'shirt', { at: [205, 55] }),
  ball('red1', '第三名', 0),
  ball('purple', '第一名', -195),
  ball('yellow', '第二名', 195),
);

export const texts: LevelTexts = {
  win: '红果冻一口一个，它最厉害！',
  over: '果冻想放狠话，一开口就软了',
  tips: ['光看名牌不算，让它们碰碰面？', '把紫果冻和黄果冻都拖到红果冻身边'],
  share: '三个果冻都不服气，你来当裁判？',
};
