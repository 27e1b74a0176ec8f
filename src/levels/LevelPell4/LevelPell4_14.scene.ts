import { row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const answers = ['9', '10', '12', '11'];

export default levelScene(
  '睡觉前点名，有几只小鸡？',
  sprite('chicken', 'chicken', { at: [0, -10] }),
  sprite('circle', 'circle', { at: [42, -24], active: false }),
  ...row(4, 146, (x, index) =>
    sprite(
      `answer${answers[index]}`,
      'btn',
      { at: [x, -384], in: answers[index] === '10' ? 'okBtn' : 'failBtn' },
      caption(answers[index], { fontSize: 46 }),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '嘎嘎！有只小鸭来借宿',
  over: '叽叽喳喳闹翻了天，点名重来',
  tips: ['谁的嘴巴扁扁的？', '十一只里混进一只小鸭，点“10”'],
  share: '一屋子毛茸茸，到底有几只小鸡？',
};
