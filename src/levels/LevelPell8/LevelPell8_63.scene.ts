import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** A line of the board that tells where the trains go. */
const city = (name: string, y: number) =>
  sprite('', 'button', { at: [0, y] }, label('', name, { fontSize: 44, bold: true, color: '#ffd34d', at: [40, 0] }));

export default levelScene(
  '哪座城市的电话总打不通？',
  sprite('', 'station', { at: [0, -60] }),
  node('errorAnswers', {}, city('哈尔滨', 225), city('南京', 59), city('乌鲁木齐', -24)),
  node('rightAnswer', {}, city('宁波', 142)),
  sprite('role', 'role', { at: [0, -250] }),
);

export const texts: LevelTexts = {
  win: '“您拨”打的电话打不通',
  over: '这座城市秒接，还问你吃了没',
  tips: ['电话打不通时，里面的人怎么说？', '“您拨打的电话……”，“您拨”听着像宁波，点它'],
  share: '打一百次都打不通，那是哪座城市？',
};
