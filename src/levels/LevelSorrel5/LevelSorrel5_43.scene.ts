import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '刚上岸，怎么马上轻十斤？',
  sprite('river', 'river', { at: [0, -60] }),
  sprite('body', 'body', { at: [-135, -170] }),
  sprite('head', 'head1', { at: [-135, -54] }),
  sprite('trousers', 'trousers', { at: [-135, -212] }),
  label('textLabel', '轻了十斤！', { at: [-120, -20], fontSize: 52, bold: true, color: '#d9463f', opacity: 0 }),
  sprite('hamburger', 'hamburger', { at: [60, -320] }),
  sprite('milk', 'milk', { at: [155, -320] }),
  sprite('water', 'water', { at: [240, -320] }),
);

export const texts: LevelTexts = {
  win: '防水裤里灌了十斤河水！',
  over: '他深吸一口气，一斤也没少',
  tips: ['他腰上怎么还游着一条小鱼？', '把灌满水的防水裤拖到一边'],
  share: '从河里上来重了十斤，怎么回事？',
};
