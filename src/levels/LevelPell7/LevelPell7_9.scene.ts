import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { waterFight } from './tanks.ts';

export default levelScene('猫咪的坦克太大，怎么赢？', sprite('beach', 'beach', { at: [0, -60] }), ...waterFight());

export const texts: LevelTexts = {
  win: '哗啦！自己浇了自己一头',
  over: '猫咪翘着胡子，得意得很',
  tips: ['它头上顶着什么？好像不太稳', '快速连点三下猫咪的坦克'],
  share: '小老鼠对大猫咪，这场水仗怎么赢？',
};
