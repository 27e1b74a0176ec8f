import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text1', '请帮她装好所有的“'), word('text2', '行李'), word('', '”')],
  sprite('room', 'room', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-135, -185] }, node('Node', { at: [0, -130], size: [250, 130] })),
  sprite('explode', 'explode', { at: [-170, 190] }),
  sprite('bikini', 'bikini', { at: [97, 145] }),
  sprite('shirt', 'shirt', { at: [215, 145] }),
  sprite('skirt', 'skirt', { at: [97, -40] }),
  sprite('socks', 'socks', { at: [215, -35] }),
);

export const texts: LevelTexts = {
  win: '五件“行李”，一件也不少！',
  over: '箱子不肯合上，说数目不对',
  tips: ['柜子里只有四件，第五件写在哪儿？', '把四件衣物和题目里的“行李”都拖进箱子'],
  share: '数来数去少一件行李，它在哪儿？',
};
