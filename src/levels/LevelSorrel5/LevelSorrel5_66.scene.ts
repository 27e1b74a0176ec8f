import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const wish = (name: string, words: string, y: number) =>
  sprite(name, 'wish', { at: [125, y] }, caption(words, { fontSize: 36, color: '#ffffff' }));

export default levelScene(
  '愿望有三个，快许一个！',
  sprite('island', 'island', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-150, -180] }),
  wish('bt1', '来一艘大船', 200),
  wish('bt2', '吃一桌好菜', 90),
  wish('bt3', '听一个笑话', -20),
  sprite('smoke', 'smoke', { at: [10, -175], opacity: 0 }),
  sprite('god', 'god', { at: [120, -210], anchor: [0.5, 0], active: false }),
  sprite(
    'bubble',
    'bubble',
    { at: [-120, 165], opacity: 0 },
    caption('先说好，\n只有三个哦', { at: [0, 14], fontSize: 32 }),
  ),
  sprite('lamp', 'lamp', { at: [110, -255] }),
  node('lampNode', { at: [110, -255], size: [320, 200] }),
);

export const texts: LevelTexts = {
  win: '神灯猫醒啦，现在可以许愿了！',
  over: '愿望喊得再响，也没人应',
  tips: ['许愿之前，得先请谁出来？', '用手指在神灯上来回擦，别松手'],
  share: '捡到一盏神灯，你的第一个愿望是什么？',
};
