import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '斜塔要倒啦！怎么拍张好照片？',
  sprite('', 'valley', { at: [0, -60] }),
  inFrame(
    sprite('tower', 'tower', { at: [-92, -240], anchor: [0.5, 0], rotation: 13 }),
    sprite('mountain', 'mountain', { at: [0, -309] }),
    sprite('boy', 'boy', { at: [150, -190] }),
    // Who just misses his hand doesn't mean him.
    node('nearHand', { at: [92, -232], size: [120, 170] }),
    // It turns around the shoulder.
    sprite('hand', 'hand', { at: [112, -174], anchor: [0.75, 0.87] }),
    sprite('badboy', 'badboy_1', { at: [-212, -265] }),
  ),
);

export const texts: LevelTexts = {
  win: '照片里，斜塔被他托住了！',
  over: '斜塔伸个懒腰，躺下了',
  tips: ['游客站得近，塔离得远，他垂着的手能做什么？', '先点游客垂着的手，让手托住塔，再点拿相机的孩子'],
  share: '斜塔都歪成这样了，照片还能拍吗？',
};
