import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '让长跑冠军跑赢短跑冠军',
  sprite('', 'park', { at: [0, -60] }),
  node(
    'inFrame',
    { at: [0, -55], size: [640, 700], clips: true },
    sprite('runway', 'runway', { at: [190, -125] }),
    sprite('finish', 'finish', { at: [230, -75] }),
    sprite('girl', 'girl', { at: [-180, 0] }, sprite('girlEffice', 'dust1', { at: [-70, -80], active: false })),
    sprite('man', 'man', { at: [-250, -145] }, sprite('manEffice', 'dust1', { at: [-60, -80], active: false })),
  ),
  sprite('bt', 'bt', { at: [0, -362] }),
);

export const texts: LevelTexts = {
  win: '跑得越久，爷爷越来劲！',
  over: '爷爷抹了把汗：再比一场！',
  tips: ['跑得越久，对谁越有利？', '点“开始”，马上按住终点别松手'],
  share: '一个跑得快，一个跑得久，谁先到？',
};
