import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { keypad } from '../../level/pads/Keypad.ts';

export default levelScene(
  '酒埋了一千年，挖出来叫什么？',
  sprite('', 'earth', { at: [0, -60] }),
  sprite('jar', 'jar', { at: [95, 101] }),
  keypad('resultLab', {
    at: [0, -206],
    scale: 0.7,
    keys: '老酒陈香红白坛古醉王宝精女儿窖',
    last: '',
    columns: 5,
    longest: 6,
    empty: '请输入答案',
    forgets: 0,
    marksLine: true,
  }),
);

export const texts: LevelTexts = {
  win: '修炼千年，酒也成精啦！',
  over: '坛子瓮声瓮气：我不叫这个',
  tips: ['故事里，狐狸修炼千年会变成什么？酒也一样', '它成精了！依次点“酒”和“精”，再点“确定”'],
  share: '千年老酒挖出来，还会自己说话！',
};
