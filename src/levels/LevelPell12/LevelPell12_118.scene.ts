import { sprite } from '../../engine/sprite.ts';
import { inFrame, type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '姐姐回家了，看看弟弟在忙什么',
  sprite('room', 'room', { at: [0, -60] }),
  inFrame(
    sprite('switch', 'switch', { at: [20, 70] }),
    sprite('door_2', 'door_2', { at: [180, -60] }),
    sprite('girl', 'girl', { at: [180, -85], active: false }),
    sprite('girlface_1', 'girlface_1', { at: [178, -11] }),
    sprite('bed', 'bed', { at: [-60, -290] }),
    sprite('band', 'band', { at: [-60, -220] }),
    sprite('quilt', 'quilt', { at: [-5, -235] }),
    sprite('boyface_1', 'boyface_1', { at: [-210, -188] }),
    sprite('note', 'note', { at: [-40, 40], active: false }),
  ),
);

export const texts: LevelTexts = {
  win: '原来他在和乐队排练！',
  over: '弟弟一脸正经：我在睡觉',
  tips: ['门外是谁？被子边上露出了什么？', '先点门，再把被子往右拖开'],
  share: '姐姐刚进门，屋里好像不止两个人？',
};
