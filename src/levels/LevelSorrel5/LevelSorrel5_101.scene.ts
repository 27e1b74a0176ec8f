import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '太阳都老高了，她还在睡',
  sprite('room', 'room', { at: [0, -60] }),
  sprite('bed', 'bed', { at: [-55, -70] }),
  sprite('girl', 'girl', { at: [-55, -30] }),
  sprite('snake', 'snake', { at: [-145, -190] }),
  inFrame(sprite('quilt', 'quilt', { at: [-55, -205] })),
  sprite('zzz', 'zzz', { at: [165, 165] }),
);

export const texts: LevelTexts = {
  win: '瞌睡擦掉了，早上好！',
  over: '梦里太香，口水都拐弯了',
  tips: ['她睡得这么香，头顶上飘着什么？', '用手指在“Zzz”上来回擦，一直擦到它消失'],
  share: '闹钟、妈妈都没办法，你有什么招？',
};
