import { button, methodsOf } from '../../engine/button.ts';
import { sprite } from '../../engine/sprite.ts';
import { caption, type LevelTexts, levelScene } from '../../level/levelScene.ts';
import type { LevelSorrel14_21 } from './LevelSorrel14_21.ts';

const its = methodsOf<LevelSorrel14_21>();

export default levelScene(
  '人不够，快叫好友来玩！',
  sprite('table', 'table', { at: [0, 84] }),
  button('btn1', its.onClickShare, { picture: 'bt1', at: [0, -216] }, caption('邀请好友', { color: '#fffaf0' })),
  button(
    'btn2',
    its.onClickSkip,
    { picture: 'bt2', at: [0, -340], active: false },
    caption('跳过', { fontSize: 32, color: '#fffaf0' }),
  ),
);

export const texts: LevelTexts = {
  win: '不用请，朋友自己就来啦！',
  over: '爆米花都凉了，人还没到齐',
  tips: ['一定要分享才能过关吗？别急', '什么都不做，等5秒，再点“跳过”'],
  share: '三缺一，就等你了！',
};
