import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他和照片不像，怎么进舞会？',
  sprite('entrance', 'entrance', { at: [0, -60] }),
  sprite('icon2', 'icon2', { at: [-20, 170] }),
  sprite('icon1', 'icon1', { at: [-20, 170] }),
  sprite('man', 'man', { at: [-165, -210] }, node('chest', { at: [0, -10], size: [130, 150] })),
  sprite('hairMan', 'hair', { at: [-165, -116], opacity: 0 }),
  sprite('desk', 'desk', { at: [150, -210] }),
  sprite('hairDesk', 'hair', { at: [150, -97] }),
);

export const texts: LevelTexts = {
  win: '戴上假发，一模一样，请进！',
  over: '照片上的阿力，比他时髦多了',
  tips: ['照片上的蓝头发，现在戴在谁头上？', '把她的蓝色假发拖到他头上'],
  share: '照片上明明是他，怎么就不像呢？',
};
