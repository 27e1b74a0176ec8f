import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const answers = ['A. 3处', 'B. 4处', 'C. 5处', 'D. 6处'];

export default levelScene(
  '找不同！一共有几处？',
  ...[-152, 152].flatMap((x, index) => [
    sprite('', 'draw', { at: [x, 95], in: 'drawArray' }),
    sprite(
      `type${index + 1}`,
      `type${index + 1}`,
      { at: [x, -168], in: 'typeArray' },
      sprite('', 'circle', { at: [-32, 0], active: false, in: 'circleArray' }),
    ),
  ]),
  ...answers.map((answer, index) =>
    sprite(
      answer[0],
      'answer',
      { at: [index % 2 ? 152 : -152, index < 2 ? -270 : -372], in: 'textArray' },
      caption(answer, { fontSize: 38 }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '一个左，一个右，眼真尖！',
  over: '再数一遍？鱼都数晕啦',
  tips: ['两幅画一模一样，还有哪儿能不一样？', '“左图”和“右图”不一样，点一下图名'],
  share: '这两幅图到底哪里不一样？',
};
