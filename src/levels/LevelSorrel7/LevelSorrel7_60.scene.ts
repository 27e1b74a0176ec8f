import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '变脸台上，让真姑娘露出脸来',
  sprite('theatre', 'theatre', { at: [0, -60] }),
  sprite('body1', 'body', { at: [-150, -15] }),
  sprite('body2', 'body', { at: [150, -15] }),
  sprite('head1', 'fox', { at: [-150, 90] }),
  sprite('head2', 'fox', { at: [150, 90] }),
  sprite('headdress1', 'headdress1', { at: [-150, 80] }),
  sprite('headdress2', 'headdress1', { at: [150, 80] }),
  sprite('man', 'man', { at: [0, -285] }),
  sprite('fire', 'fire', { at: [-205, -320] }),
  sprite('fish', 'fish1', { at: [205, -330] }),
  sprite('heart2', 'heart2', { at: [-82, -235], active: false }),
  sprite('heart1', 'heart1', { at: [80, -225], active: false }),
  sprite('hands', 'hands', { at: [0, -285], active: false }),
);

export const texts: LevelTexts = {
  win: '别给错呀，我才是真人！',
  over: '台下那位踮着脚，脖子都酸了',
  tips: ['掀开头纱看一看，台下的先生拿出了什么？', '先把一块红头纱拖开，再把一颗纸心拖到任意一位头上'],
  share: '两张狐狸脸，哪一张后面是姑娘？',
};
