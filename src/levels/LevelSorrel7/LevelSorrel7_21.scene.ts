import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '天花板上有蟑螂，快赶走它！',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('ceiling', 'ceiling', { at: [0, 215] }),
  sprite('cockroach', 'cockroach', { at: [140, 205] }),
  sprite('tree', 'tree', { at: [-190, -268] }),
  sprite(
    'girl1',
    'girl1',
    { at: [65, -200] },
    node('girlCheckNode', { at: [0, 150], anchor: [0.5, 0.8], size: [130, 170] }),
  ),
  sprite(
    'chameleon',
    'chameleon',
    { at: [-175, -191], anchor: [0.5, 0.14] },
    sprite('tongue', 'tongue', { at: [100, 44], anchor: [0.825, 0.035], active: false }),
  ),
  sprite('bt', 'bt', { at: [215, -360] }, caption('跳', { color: '#fff', at: [0, 6] })),
);

export const texts: LevelTexts = {
  win: '站得高，舌头一卷就吃到了！',
  over: '蟑螂在天花板上散起了步',
  tips: ['变色龙要站在哪儿，舌头才够得着？', '把变色龙拖到她的头顶上'],
  share: '蟑螂趴在天花板上，谁有本事抓住它？',
};
