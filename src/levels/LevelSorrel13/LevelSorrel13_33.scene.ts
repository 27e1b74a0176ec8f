import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

const caller = (name: string, called: string, x: number, y: number) =>
  sprite(
    name,
    name,
    { at: [x, y] },
    sprite('tag', 'tag', { at: [0, 146] }, label('name', called, { fontSize: 34, bold: true, color: '#6b4226' })),
  );

export default levelScene(
  [word('', '开会啦，请问谁是'), word('targetTitle', '王大力'), word('', '？')],
  sprite('screen', 'screen', { at: [0, -60] }),
  caller('boy2', '王大利', -137, 76),
  caller('boy3', '王太力', 137, 76),
  caller('boy1', '', -137, -254),
  caller('boy4', '汪大力', 137, -254),
);

export const texts: LevelTexts = {
  win: '王大力，到！',
  over: '会开了十分钟，还在点名',
  tips: ['仔细看看，还有谁没写名字？', '把题目里的“王大力”拖给没有名字的人'],
  share: '名字差一点都不行，谁才是王大力？',
};
