import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '球赛开始了，点电脑上的播放键',
  sprite('office', 'office', { at: [0, -60] }),
  sprite('tv', 'tv', { at: [0, 30] }, node('rect', { at: [40, 60], size: [130, 130] })),
  sprite('button', 'button', { at: [40, 90] }),
  inFrame(sprite('lefthand', 'lefthand', { at: [-150, -328] }), sprite('righthand', 'righthand', { at: [150, -328] })),
  sprite('arrow', 'arrow', { at: [-158, 20] }),
);

export const texts: LevelTexts = {
  win: '鼠标一点，球赛开播！',
  over: '比分都猜了三轮，球还没动',
  tips: ['用电脑的时候，拿什么去点？', '把屏幕上的白色箭头拖到播放键上'],
  share: '球赛开始了，播放键怎么点都没反应',
};
