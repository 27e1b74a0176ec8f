import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '蜗牛跑得比谁快？',
  sprite('runway', 'runway', { at: [0, -60] }),
  sprite('destination', 'destination', { at: [214, -128], in: 'itemArray' }),
  sprite('dog', 'dog', { at: [60, 30], in: 'itemArray' }),
  sprite('duck', 'duck', { at: [-30, -90], in: 'itemArray' }),
  sprite('ribbit', 'ribbit', { at: [-96, -216], in: 'itemArray' }),
  sprite('snail', 'snail1', { at: [-186, -344] }),
);

export const texts: LevelTexts = {
  win: '终点可是一步都没挪过！',
  over: '蜗牛喘着气：它可比我快',
  tips: ['场上谁从头到尾都没动过？', '点一下终点，它一步也不会跑'],
  share: '蜗牛居然能赢一个，你猜是谁？',
};
