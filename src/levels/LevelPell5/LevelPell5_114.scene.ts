import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '院子里一共有几个人？',
  sprite('', 'garden', { at: [0, -60] }),
  sprite('role_1', 'role_1', { at: [-190, -115] }),
  sprite('role_2', 'role_2', { at: [0, -115] }),
  sprite('role_4', 'role_4', { at: [184, -115] }),
  sprite('role_3', 'role_3', { at: [0, 196], scale: 0.86, active: false }),
  typedAnswer('count', { at: [0, -354], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '妈妈肚子里有一对双胞胎！',
  over: '奶奶织错一针：你说几个？',
  tips: ['绳子上有两双宝宝鞋，谁穿得下？', '三个大人，加上妈妈肚子里的双胞胎，输入5'],
  share: '数人头这么简单，居然会数错？',
};
