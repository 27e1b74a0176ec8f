import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '该送礼物了，把驯鹿请出来！',
  sprite('snow', 'snow', { at: [0, -60] }),
  sprite('reindeer', 'reindeer', { at: [130, 40] }),
  sprite('tree', 'tree', { at: [130, 66] }),
  sprite('stone', 'stone', { at: [-176, 16] }),
  sprite('giftbox', 'giftbox', { at: [-210, -138] }),
  sprite('sled', 'sled', { at: [196, -326] }),
  sprite('meat', 'meat', { at: [-206, -316] }),
  node('checkNode', { at: [60, -146], size: [260, 130] }),
  sprite('grass', 'grass', { at: [-6, -326] }),
);

export const texts: LevelTexts = {
  win: '一闻到青草，它就出来啦！',
  over: '驯鹿小声说：人家怕生嘛',
  tips: ['驯鹿饿了一整天，它爱吃什么？', '把青草拖到大树脚下'],
  share: '圣诞夜驯鹿不见了，快帮忙找！',
};
