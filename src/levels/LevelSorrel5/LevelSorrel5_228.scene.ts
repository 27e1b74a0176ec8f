import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { customTextManager, nameTag } from '../../level/panels/CustomTextManager.ts';

export default levelScene(
  '旁边没空位，怎么和她同桌？',
  sprite('library', 'library', { at: [0, -60] }),
  sprite('man', 'man', { at: [-125, 43] }, node('head', { at: [0, 80], size: [110, 110] }), nameTag('A', [0, 152])),
  sprite('table1', 'backTable', { at: [0, -114], depth: 1 }),
  sprite('chairs', 'chairs', { at: [0, -215], depth: 1 }),
  sprite('girl1', 'girl1', { at: [-125, -207], depth: 2 }, nameTag('B', [0, 152], 124)),
  sprite('girl2', 'girl2', { at: [125, -207], depth: 2 }, nameTag('C', [0, 152], 124)),
  sprite('table2', 'table', { at: [0, -315], depth: 3 }),
  sprite('bubble', 'bubble', { at: [0, -62], depth: 3 }),
  node('girlCheckNode', { at: [125, 43], size: [150, 100] }),
  node('boyCheckNode', { at: [125, -207], size: [150, 100] }),
  customTextManager(),
);

export const texts: LevelTexts = {
  win: '换个座，终于同桌啦！',
  over: '他在后排，脖子伸到了前排',
  tips: ['想坐她旁边，得先请谁换个座？', '先把她的同桌拖到后排，再把他拖到她旁边'],
  share: '她旁边坐着人，怎么把座位空出来？',
};
