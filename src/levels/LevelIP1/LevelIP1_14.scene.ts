import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '玩警察抓小偷，帮她逃出笼子',
  sprite('playground', 'playground', { at: [0, -60] }),
  sprite('cage1', 'cage1', { at: [-115, -175] }),
  sprite('girl', 'girl', { at: [-115, -194] }),
  sprite('cage2', 'cage2', { at: [-115, -175] }),
  sprite('lock', 'lock1', { at: [-115, -250] }),
  sprite('boy', 'boy', { at: [192, -215] }),
  sprite('key', 'key', { at: [193, -238] }),
);

export const texts: LevelTexts = {
  win: '小警长打盹，小偷溜啦！',
  over: '小警长说梦话：别……别跑！',
  tips: ['小警长睡着了，他胸前挂着什么？', '把小警长胸前的钥匙拖到锁上'],
  share: '小警长睡着了，快帮她溜走！',
};
