import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const pocket = (y: number) => sprite('envelope', 'envelope', { at: [-186, y], in: 'envelopeArr' });

export default levelScene(
  '许个愿，抽一支上上签',
  sprite('fair', 'fair', { at: [0, -60] }),
  sprite('seller', 'seller', { at: [-130, 56] }),
  sprite('girl', 'girl', { at: [130, 50] }),
  sprite('table', 'table', { at: [0, -252] }),
  sprite('sign1', 'sign1', { at: [-60, -144], in: 'signArr1' }),
  sprite('sign2', 'sign2', { at: [-60, -252] }),
  sprite('sign3', 'sign3', { at: [-60, -360], in: 'signArr1' }),
  pocket(-144),
  pocket(-252),
  pocket(-360),
);

export const texts: LevelTexts = {
  win: '上上签！今天诸事大吉！',
  over: '好运正在路上，有点堵车',
  tips: ['抽签抽签，光看着能抽到吗？', '把写着“上签”的那支往右拖出来'],
  share: '三支签里藏着一支上上签，你抽得到吗？',
};
