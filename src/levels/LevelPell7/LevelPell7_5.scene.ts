import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他怎么一个字也看不清？',
  sprite('practice', 'practice', { at: [0, -60] }),
  sprite('chart', 'chart', { at: [-160, 140] }),
  inFrame(sprite('man', 'man', { at: [40, -179] })),
  sprite('dizzy', 'dizzy', { at: [40, -211] }),
);

export const texts: LevelTexts = {
  win: '眼睛没毛病，是眼镜起雾啦',
  over: '他问：那是字，还是蚂蚁？',
  tips: ['刚从雪地里走进暖和的屋子，眼镜会怎样？', '用手指来回擦他眼镜上的雾'],
  share: '视力表上的字再大，他也看不见！',
};
