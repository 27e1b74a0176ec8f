import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他上电视表白，她只想做朋友！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('table', 'table', { at: [0, -265] }),
  sprite('tv', 'tv', { at: [0, 40] }),
  node('layer', { at: [0, 50] }, sprite('loveDownside', 'loveDownside'), sprite('loveUpside', 'loveUpside')),
  sprite('girl', 'girl1', { at: [0, 62], active: false }),
  sprite('remote', 'remote', { at: [60, -370] }),
);

export const texts: LevelTexts = {
  win: '“爱”擦掉一半，就成了“友”！',
  over: '糟糕，他唱起第八首情歌了',
  tips: ['“爱”字里面，藏着哪个字？', '用手指在电视上来回擦，擦掉“爱”字的上半截'],
  share: '他大声表白，她该怎么回答？',
};
