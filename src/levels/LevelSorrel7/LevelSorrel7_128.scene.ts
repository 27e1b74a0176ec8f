import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '礼物怪系了死结，快帮他拆开！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('hair', 'hair', { at: [-195, 217] }),
  sprite('pot', 'pot', { at: [-195, 135] }),
  sprite('girl', 'girl', { at: [-180, -112] }, sprite('clothes2', 'hatOnHer', { active: false })),
  sprite('man', 'man', { at: [115, -62] }),
  sprite('blood', 'confetti', { at: [115, 5], active: false }),
  sprite('bubble', 'bubble', { at: [-25, 185], active: false }),
  sprite('cross', 'screwdriver', { at: [-245, -331] }),
  sprite('book', 'book', { at: [-145, -335] }),
  sprite('scissors', 'scissors', { at: [50, -309] }),
  sprite('clothes1', 'hat', { at: [240, -330] }),
);

export const texts: LevelTexts = {
  win: '死结一剪开，满屋都是彩纸！',
  over: '礼物怪一吸气，结更紧了',
  tips: ['剪刀有几个指环？要用几根手指？', '两根手指同时按住大剪刀，一起拖到死结上'],
  share: '礼物怪的肚子里装着什么惊喜？',
};
