import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '海盗把她关起来了，救救她！',
  sprite('beach', 'beach', { at: [0, -60] }),
  sprite('prison', 'prison', { at: [-75, -60] }),
  sprite('girl', 'girl', { at: [-155, -235], anchor: [0.5, 0], scale: 0.85 }),
  sprite('bars', 'bars', { at: [-75, -60] }),
  sprite('door', 'door', { at: [45, -75] }),
  sprite('lock', 'lock', { at: [84, -62] }),
  node('girlCheckNode', { at: [-165, -70], size: [260, 370] }),
  sprite('man', 'man', { at: [208, -182], scale: 0.85 }),
);

export const texts: LevelTexts = {
  win: '缩成小不点，大摇大摆走出来！',
  over: '海盗哈哈笑：想跑？没门！',
  tips: ['笼子的缝这么窄，多大才钻得过去？', '两根手指把她缩小，像缩小照片那样'],
  share: '没有钥匙，怎么从笼子里出来？',
};
