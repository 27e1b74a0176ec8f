import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '哪个风车跟大家不一样？',
  sprite('hill', 'hill', { at: [0, -60] }),
  sprite('pic1', 'pic1', { at: [-184, 130] }),
  sprite('pic2', 'pic2', { at: [176, 150] }),
  sprite('pic3', 'pic3', { at: [-4, 18] }),
  sprite('pic5', 'pic5', { at: [-190, -126] }),
  sprite('pic4', 'pic4', { at: [186, -110] }),
  sprite('girl', 'girl', { at: [110, -307] }),
);

export const texts: LevelTexts = {
  win: '它偏要反着转！',
  over: '风车呼呼地说：我很普通呀',
  tips: ['颜色不算数，它们都往哪边转？', '左下角的风车反着转，点它'],
  share: '五个风车，哪个不听风的话？',
};
