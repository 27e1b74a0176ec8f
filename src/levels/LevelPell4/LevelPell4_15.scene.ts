import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '比一比，谁最高？',
  sprite('hills', 'hills', { at: [0, -60] }),
  sprite('sunSprite', 'sun', { at: [60, 212] }),
  sprite('change', 'change', { at: [-112, 98], in: 'failArray' }),
  sprite('dinosaur', 'dinosaur', { at: [140, -260], in: 'failArray' }),
  sprite('dragon', 'dragon', { at: [180, 25], in: 'failArray' }),
  sprite('giraffe', 'giraffe', { at: [-106, -238], in: 'failArray' }),
);

export const texts: LevelTexts = {
  win: '太阳公公：谁敢跟我比高？',
  over: '尺子瞧了瞧：还有更高的',
  tips: ['尺子一直量到哪儿去了？', '天上的太阳最高，点它'],
  share: '长颈鹿、恐龙、飞龙，谁最高？都不对！',
};
