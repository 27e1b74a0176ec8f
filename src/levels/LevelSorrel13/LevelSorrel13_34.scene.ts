import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '金婚纪念日，来点朦胧美！',
  sprite('lake', 'lake', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-130, 30] }),
  sprite('boy', 'boy', { at: [130, 30] }),
  sprite('glasses', 'glasses', { at: [130, 131] }),
  sprite('table', 'table', { at: [0, -267] }),
  sprite('candle', 'candle', { at: [-180, -270] }),
  sprite('fan', 'fan', { at: [0, -280] }),
  sprite('magnifying', 'magnifying', { at: [180, -280] }),
  sprite('blackLayer', 'haze', { at: [0, -60], active: false }),
  sprite('heart', 'heart', { at: [0, 210], active: false }),
);

export const texts: LevelTexts = {
  win: '摘下眼镜，处处朦胧！',
  over: '气氛还差点儿，不够朦胧',
  tips: ['他为什么看得这么清楚？', '把老爷爷的眼镜拖下来'],
  share: '老爷爷想看朦胧美，你有办法吗？',
};
