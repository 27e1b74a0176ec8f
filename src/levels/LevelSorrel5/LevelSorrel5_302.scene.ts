import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '大扫除！脏衣服一件也别漏',
  sprite('home', 'home', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-190, 90] }),
  sprite('barrel', 'barrel', { at: [175, 45] }, node('barrelCheckNode', { at: [0, 40], size: [170, 110] })),
  sprite('water', 'water', { at: [15, -75] }),
  sprite('clother4', 'clother4', { at: [0, -324], in: 'clothes' }),
  sprite('clother1', 'clother1', { at: [-205, -162], in: 'clothes' }),
  sprite('clother2', 'clother2', { at: [20, -170], in: 'clothes' }),
  sprite('clother3', 'clother3', { at: [210, -176], in: 'clothes' }),
);

export const texts: LevelTexts = {
  win: '地毯长了袖子，也得洗！',
  over: '洗衣桶晃了晃：还有空位',
  tips: ['哪有地毯长着两只袖子？', '把上衣、裤子、袜子和“地毯”都拖进洗衣桶'],
  share: '数来数去三件脏衣服，第四件躲哪儿了？',
};
