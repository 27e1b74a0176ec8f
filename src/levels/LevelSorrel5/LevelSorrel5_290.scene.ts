import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '这里谁最'), word('title2', '红'), word('', '？')],
  sprite('cinema', 'cinema', { at: [0, -60] }),
  sprite('ladyboy', 'ladyboy', { at: [-16.5, -5] }),
  sprite('pants', 'pants1', { at: [-16.5, -30] }),
  sprite('curtain1', 'curtain1', { at: [-16.5, -145] }),
  sprite('curtain2', 'curtain3', { at: [-16.5, -145] }),
  sprite('boy', 'boy', { at: [-200, -235] }),
  sprite('hambergur', 'hambergur', { at: [100, -335] }),
  sprite('chips', 'chips', { at: [222, -320] }),
);

export const texts: LevelTexts = {
  win: '题目里的“红”才是真的红！',
  over: '薯条盒不服气，它也挺红',
  tips: ['新人刚出道，谁也没红。哪儿还有“红”？', '点题目里的“红”字'],
  share: '红衣服、红披风都不算，谁最红？',
};
