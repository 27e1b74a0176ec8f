import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '手机掉进湖里了，快捞上来！',
  sprite('park', 'park', { at: [0, -60] }),
  sprite('ground', 'ground', { at: [0, -235] }),
  sprite('phone', 'phone', { at: [30, -240] }),
  sprite('water', 'water', { at: [0, -235] }),
  sprite('girl', 'girl', { at: [-175, 2] }),
);

export const texts: LevelTexts = {
  win: '湖水掀起来晾着，手机到手！',
  over: '湖底传来铃声：咕噜，咕噜',
  tips: ['湖水的边角怎么翘起来了？', '按住湖水往上一划，再点一下湖底的手机'],
  share: '不下水，也能从湖底捞东西？',
};
