import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他冻得直哆嗦，给他暖一暖！',
  sprite('', 'snow', { at: [0, -60] }),
  sprite('girl_2', 'girl_2', { at: [35, 20] }),
  sprite('girl_3', 'girl_3', { at: [200, 20] }),
  sprite('envelope', 'envelope', { at: [35, -51] }),
  sprite('game', 'game', { at: [200, -51] }),
  // Their thumbs, over what they bring.
  sprite('', 'thumbs_2', { at: [35, -20] }),
  sprite('', 'thumbs_3', { at: [200, -20] }),
  sprite('boy_body', 'boy_body', { at: [-150, -190] }),
  sprite('shivers', 'shivers', { at: [-150, -245] }),
  sprite('boy_head', 'boy_head', { at: [-150, -95], size: [216, 216] }),
  sprite('scarf_1', 'scarf', { at: [-142, -224], size: [180, 150], active: false }),
  sprite('girl_4', 'girl_4', { at: [160, -255] }),
  // Whoever takes hold of her takes the scarf.
  sprite('scarf_2', 'scarf', { at: [166, -272], size: [138, 115], leastGrip: 240 }),
);

export const texts: LevelTexts = {
  win: '围上围巾，心里也暖了！',
  over: '他抖得像台洗衣机',
  tips: ['大冷天里，谁反而热得冒汗？', '小姑娘热得出汗，把她的红围巾拖给他'],
  share: '情书、游戏机，他现在最需要什么？',
};
