import { label } from '../../engine/label.ts';
import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const HOLE: [number, number] = [-205, -58];

export default levelScene(
  '让蚂蚁的信用分变成0！',
  sprite('', 'kitchen', { at: [0, -60] }),
  label('scoreLab', '60', { at: [72, 158], fontSize: 78, bold: true, color: '#d9463f' }),
  sprite('hole', 'hole', { at: HOLE }),
  node('collider', { at: [60, -285], size: [110, 70] }),
  node('friends', {}, ...row(5, 0, () => sprite('', 'ant_2', { at: HOLE, active: false }))),
  sprite('ant', 'ant_2', { at: [40, -125] }),
  sprite('stone', 'stone', { at: [-120, -104] }),
  sprite('bread', 'bread', { at: [212, -345] }),
);

export const texts: LevelTexts = {
  win: '面包呢？大骗子！',
  over: '蚂蚁拍拍胸脯：信我没错',
  tips: ['它喊来了朋友，面包却不见了，会怎样？', '把面包拖进白圈，等蚂蚁去叫朋友时再拖走'],
  share: '怎样让一只老实蚂蚁丢光信用？',
};
