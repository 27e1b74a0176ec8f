import { row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

const features = ['亮一点', '贴纸', '滤镜'];

export default levelScene(
  '踩着高跷还不到一米八，怎么办？',
  sprite('photo', 'photo', { at: [0, -60] }),
  sprite('measure', 'measure', { at: [132, 25], leastGrip: 0 }),
  sprite('girl', 'girl', { at: [0, 230], anchor: [0.5, 1], slices: { top: 238 } }),
  sprite('skirt', 'skirt', { at: [-205, -120] }),
  ...row(3, 184, (x, index) =>
    sprite(features[index], 'button', { at: [x, -350], in: 'buttons' }, caption(features[index], { fontSize: 34 })),
  ),
);

export const texts: LevelTexts = {
  win: '照片一拉，高跷变长啦！',
  over: '红线低头一看：就差一丁点',
  tips: ['这是一张正在修的照片，哪儿能拉长？', '把照片里的她往下拖，一直拖到高跷踩着线'],
  share: '踩着高跷还不够高，你有办法吗？',
};
