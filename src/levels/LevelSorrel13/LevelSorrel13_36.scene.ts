import { label } from '../../engine/label.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const words = { fontSize: 46, bold: true, color: '#6b4226' };

export default levelScene(
  '医生，怎么让他乖乖刷牙？',
  sprite('clinic', 'clinic', { at: [0, -60] }),
  sprite('doctor', 'doctor', { at: [-196, -60] }),
  sprite('box', 'box', { at: [171, -80] }),
  sprite('boy', 'boy', { at: [171, -50] }),
  sprite('bg', 'bg', { at: [0, -217] }, label('otherTitle', '不刷牙', { at: [0, 128], ...words })),
  sprite('startSpr', 'start', { at: [0, -217] }),
  sprite(
    'bubble',
    'bubble',
    { at: [-40, 224] },
    label('', '要', { at: [-84, 14], ...words }),
    label('', '哦', { at: [84, 14], ...words }),
  ),
  label('targetTitle', '刷牙', { at: [-40, 238], ...words, leastGrip: 90 }),
);

export const texts: LevelTexts = {
  win: '转盘说刷牙，那就刷吧！',
  over: '他嘟囔着：不刷，就不刷！',
  tips: ['转盘每次停在哪一格？', '把医生说的“刷牙”拖到转盘的“不刷牙”上，再点“转”'],
  share: '小朋友不肯刷牙，医生该怎么办？',
};
