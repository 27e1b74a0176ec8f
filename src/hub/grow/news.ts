import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import { node, type Plan } from '../../engine/plan.ts';
import { card, ink, pill } from '../../panels/pieces.ts';

/** What a level tells of home: what is new there, a picture of it, and the way. */
export const news = (name: string, title: string, what: string, where: string, ...pictures: Plan[]) =>
  panel(
    name,
    {},
    node(
      'container',
      { active: false },
      shade(),
      card(
        'paper',
        { size: [540, 620], title, closes: 'onClickClose' },
        label('', what, { ...ink, fontSize: 32, at: [0, 190] }),
        ...pictures,
        label('', where, { ...ink, fontSize: 32, at: [0, -150] }),
        pill('home', 'onClickHome', '回首页', { tone: 'green', at: [0, -226] }),
      ),
    ),
  );
