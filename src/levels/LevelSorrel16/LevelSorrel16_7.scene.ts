import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '球赛要开始了，打开电视！',
  node(
    'mainLayer',
    {},
    sprite('', 'den', { at: [180, -60] }),
    sprite('tv', 'tv1', { at: [-92, 76], size: [320, 219] }),
    // What gets to the plug is its outlet.
    sprite('socket', 'socket', { at: [476, -195], anchor: [0.32, 0.5] }),
    sprite('line', 'line', { at: [90, -138] }, node('checkNode', { at: [112, -84], size: [96, 84] })),
    sprite('', 'fans', { at: [-108, -283] }),
    sprite('verb', 'verb', { at: [108, -332] }),
  ),
);

export const texts: LevelTexts = {
  win: '通电啦，正好赶上开球！',
  over: '电视伸长了脖子，还是够不着',
  tips: ['插头在这儿，插座呢？屋子可不止这么大', '把画面往左拖，再把电源拖到插头上'],
  share: '遥控器按了又按，电视还是黑的！',
};
