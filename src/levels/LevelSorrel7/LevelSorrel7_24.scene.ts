import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { numberPad } from '../../level/pads/NumberPad.ts';

export default levelScene(
  '她亮出的这张牌是几？',
  sprite('train', 'train', { at: [0, -60] }),
  sprite('man1', 'man1', { at: [-205, -61] }),
  sprite('man2', 'man2', { at: [-139, -116] }),
  sprite('girl', 'girl', { at: [198, -65] }),
  sprite('body', 'body', { at: [0, -75] }),
  sprite(
    'head',
    'head',
    { at: [0, -21], anchor: [0.5, 0.06], scale: 0.6 },
    sprite('poker', 'poker', { at: [0, 114], active: false }),
  ),
  node('headCheckNode', { at: [0, 35], size: [220, 300] }),
  inFrame(sprite('table', 'table', { at: [0, -175] })),
  numberPad('pad', { at: [0, -305] }),
);

export const texts: LevelTexts = {
  win: '墨镜里照得清清楚楚，是7！',
  over: '一桌子人，脸绷得像扑克牌',
  tips: ['谁看得见她的牌？他戴着什么？', '两根手指把墨镜放大，看清里面的牌，输入7，再点“确定”'],
  share: '只看得见牌背，你猜得出是几吗？',
};
