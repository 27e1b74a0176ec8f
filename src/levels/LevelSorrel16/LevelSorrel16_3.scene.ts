import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** She hears him when he comes near, not only when he stands before her. */
const bather = (name: string, x: number) => sprite(name, name, { at: [x - 48, 62], anchor: [0.22, 0.5] });

export default levelScene(
  '哪位是美人鱼？带他去见她',
  sprite('', 'evening', { at: [0, -60] }),
  sprite('river', 'river', { at: [0, 10] }),
  bather('mermaid1', -196),
  bather('mermaid2', -66),
  bather('mermaid3', 64),
  bather('mermaid4', 194),
  sprite('', 'waves', { at: [0, -79] }),
  sprite('role', 'role1', { at: [-226, -270] }),
);

export const texts: LevelTexts = {
  win: '尾巴是真的，就是她！',
  over: '眼镜擦了又擦，他还是认不出',
  tips: ['她们都不回头，走近点儿看看？', '把小男孩往右拖，拖到最后一位跟前'],
  share: '海边一排长头发，谁有鱼尾巴？',
};
