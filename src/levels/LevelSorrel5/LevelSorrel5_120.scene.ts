import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他被大狗堵在墙角，怎么救他？',
  sprite('yard', 'yard', { at: [0, -60] }),
  inFrame(
    sprite('ghost', 'ghost', { at: [-265, -5] }),
    sprite('bg', 'bg', { at: [-320, -120] }),
    sprite('dog', 'dog', { at: [-45, -190] }),
  ),
  sprite('rope2', 'rope2', { at: [150, 165], anchor: [0.5, 1], active: false }),
  sprite('otherBoy', 'otherBoy', { at: [215, 170] }),
  sprite('boy', 'boy1', { at: [150, -165] }),
  sprite('rope1', 'rope1', { at: [-60, -350] }),
  sprite('stone', 'stone', { at: [140, -355] }),
);

export const texts: LevelTexts = {
  win: '大狗拿他没办法，得救啦！',
  over: '他贴着墙，薄得像张画',
  tips: ['墙上的人两手空空，递给他什么好？', '把绳子拖到墙上的人手里，再点两下垂下来的绳子'],
  share: '前面是大狗，后面是高墙，怎么办？',
};
