/*
 * Lays out the hero's promotion; rank and subtitle stay blank until upgradeHeroPrefab starts and
 * fills them, and ok is the way out too.
 */
import { methodsOf } from '../../engine/button.ts';
import { glory } from './glory.ts';
import { hero } from './heroManager.ts';
import { line, news } from './news.ts';
import type { upgradeHeroPrefab } from './upgradeHeroPrefab.ts';

const its = methodsOf<upgradeHeroPrefab>();

export default news(
  'upgradeHeroPrefab',
  { title: '恭喜晋升', button: ['ok', its.onClickOK, '确定'] },
  glory('glory', { at: [-160, 0], scale: 0.62 }),
  hero('hero', { at: [-160, -146], scale: 1.2 }),
  line('rank', '', 82, 40),
  line('subtitle', '', 10),
);
