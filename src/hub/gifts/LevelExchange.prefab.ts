/*
 * Lays out the panel where a code is exchanged for a dragon, with its clicks going to
 * LevelExchange. The ways out differ: the card's own closing closes at once, while a touch beside
 * the card keeps the panel open as long as something is written.
 */
import { methodsOf } from '../../engine/button.ts';
import { editBox } from '../../engine/editBox.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink, pill } from '../../panels/pieces.ts';
import type { LevelExchange } from './LevelExchange.ts';

const its = methodsOf<LevelExchange>();

/**
 * LevelExchange binds the edit box by its name. The field behind it has the same centre and leaves
 * a rim of 20 at the sides and 15 above and below.
 */
export default panel(
  'LevelExchange',
  {},
  shade(its.onClickBeside),
  card(
    'background',
    { size: [540, 560], title: '兑换礼包', tone: 'orange', closes: its.onClickButtonClose },
    sprite('', 'dragon', { at: [0, 148] }),
    label('', '请在下方输入您的兑换码', { ...ink, fontSize: 32, at: [0, 62] }),
    label('', '（藏宝阁的卷轴上写着呢）', { ...ink, fontSize: 24, at: [0, 22] }),
    sprite('', 'field', { at: [0, -60], size: [420, 90], slices: 30 }),
    editBox('editBox', { at: [0, -60], size: [380, 60], fontSize: 40, placeholder: '输入兑换码', maxLength: 20 }),
    pill('ok', its.onClickButtonOK, '确定', { tone: 'green', at: [-120, -190], size: [220, 96] }),
    pill('ce', its.onClickButtonCE, '取消', { tone: 'blue', at: [120, -190], size: [220, 96] }),
  ),
);
