import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '球掉进井里了，快弄出来！',
  sprite('hill', 'hill', { at: [0, -60] }),
  sprite('boy', 'boy', { at: [-210, 102] }),
  sprite('well2', 'well2', { at: [60, -156], scale: 0.86 }),
  sprite('basketball', 'basketball', { at: [60, -250] }),
  sprite('well1', 'well1', { at: [60, 44], scale: 0.86 }),
  sprite('net', 'net', { at: [228, 96] }),
  sprite('fishingrod', 'fishingrod', { at: [-104, 92] }),
  sprite('rope', 'rope', { at: [60, 26], scale: 0.8 }),
);

export const texts: LevelTexts = {
  win: '整口井都倒过来啦！',
  over: '球泡在井底，舒服得不想走',
  tips: ['井口朝哪边，球才会自己掉出来？', '把手机倒过来，球就会从井里掉出来'],
  share: '鱼竿、渔网、绳子，都够不着井底！',
};
