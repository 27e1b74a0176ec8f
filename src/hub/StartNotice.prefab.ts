/*
 * A speech picture with two lines that tell a newcomer how to play.
 */
import { label } from '../engine/label.ts';
import { sprite } from '../engine/sprite.ts';
import { ink } from '../panels/pieces.ts';

export default sprite(
  'StartNotice',
  'speech',
  { at: [60, 290] },
  label('', '答案就藏在画面里，\n点、拖、擦、摇都试试！', { ...ink, fontSize: 26, at: [0, 18] }),
);
