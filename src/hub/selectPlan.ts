import { methodsOf } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import { pageView } from '../engine/pageView.ts';
import { node, type Plan } from '../engine/plan.ts';
import { AREA } from '../engine/scenes.ts';
import { sprite } from '../engine/sprite.ts';
import { wayOut } from '../engine/wayOut.ts';
import { ink } from '../panels/pieces.ts';
import type { SelectScene } from './SelectScene.ts';

const its = methodsOf<SelectScene>();

const pages = (name: string) => pageView(name, { size: [600, 700], at: [0, -20], dots: [0, -377] });

/** What stands where on a screen for choosing levels. Below the pages a banner has room. */
export const selectPlan = (...more: Plan[]) =>
  node(
    'Canvas',
    { size: [AREA.width, AREA.height] },
    sprite('background', 'background', { bleeds: true }),
    sprite('title', 'title', { at: [0, 490], scale: 0.9 }),
    wayOut('backBtn-smartAuto', its.onBackSmartClickEventHandle, {
      picture: 'back',
      at: [-268, 500],
      scale: 0.8,
    }),
    label('heading', '', { ...ink, bold: true, at: [0, 395] }),
    pages('groups'),
    pages('levels'),
    ...more,
  );
