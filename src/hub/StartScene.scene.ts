import { type Chapter, LevelOrderTitle } from '../core/chapters.ts';
import { button } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import { node, type Placing } from '../engine/plan.ts';
import { AREA } from '../engine/scenes.ts';
import { scrollView } from '../engine/scrollView.ts';
import { sprite } from '../engine/sprite.ts';
import { chalk, ink } from '../panels/pieces.ts';
import { Padlock } from './Padlock.ts';

type Tone = 'blue' | 'green' | 'violet' | 'red';
interface Look extends Placing {
  tone?: Tone;
  width?: number;
  handler?: string;
}

const plate = (
  name: string,
  handler: string,
  text: string,
  title: string,
  { tone = 'blue', width = 192, ...placing }: Look,
  ...children: Parameters<typeof node>[2][]
) =>
  button(
    name,
    handler,
    { picture: `chapter.${tone}`, slices: { left: 40, right: 40 }, size: [width, 88], text, ...placing },
    label('title', title, { ...chalk, fontSize: 32, at: [0, 5], size: [width - 28, 60] }),
    ...children,
  );

const chapter = (number: Chapter, { handler = 'clickbt', ...look }: Look = {}, name = `button(LevelOrder${number})`) =>
  plate(
    name,
    handler,
    `LevelOrder${number}`,
    LevelOrderTitle[number],
    look,
    sprite('lock', 'lock', { at: [(look.width ?? 192) / 2 - 14, 32], with: () => [new Padlock(number)] }),
  );

/** Later gestures look for these. */
const soughtAfter: Chapter[] = [12, 14, 15, 16, 17, 18, 19, 23, 24, 25, 26, 27, 28, 29, 31];
const older: Chapter[] = [4, 5, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31];
const olderChapters = older.map(number =>
  chapter(number, { width: 180 }, soughtAfter.includes(number) ? `btnLevelOrder${number}` : undefined),
);

export default node(
  'Canvas',
  { size: [AREA.width, AREA.height] },
  sprite('bg', 'bg', { bleeds: true }),
  sprite('fg', 'country', { at: [0, -182], bleeds: true }),
  sprite('title', 'title', { at: [0, 385], scale: 0.8 }),
  sprite('girl', 'girl', { at: [0, 0] }),
  sprite('fox', 'fox', { at: [130, -10] }),
  sprite('panda', 'panda', { at: [250, 20], scale: 0.8 }),
  sprite('cat', 'cat', { at: [-150, -50], scale: 0.8 }),
  node(
    'levelOrderButtons',
    {},
    button(
      'button3',
      'clickbt_fast_last',
      { picture: 'start', slices: { left: 48, right: 48 }, at: [0, -165], size: [400, 124] },
      label('', '开始游戏', { ...chalk, fontSize: 50, at: [0, 5] }),
    ),
    chapter(1, { tone: 'green', at: [-202, -282] }, 'button'),
    chapter(2, { tone: 'green', at: [0, -282], handler: 'clickbt_fast_last' }, 'button3(LevelOrder2)'),
    chapter(3, { tone: 'green', at: [202, -282], handler: 'clickbt_fast_last' }, 'button3(LevelOrder3)'),
    node(
      'buttonsLayout(OldLevelorder)',
      { at: [0, -376] },
      chapter(6, { at: [-228, 0], width: 144 }),
      chapter(7, { at: [-76, 0], width: 144 }),
      chapter(8, { at: [76, 0], width: 144 }),
    ),
    node(
      'buttonsLayout(NewLevelorder)',
      { at: [0, -470] },
      chapter(9, { tone: 'violet', at: [-202, 0], in: 'latestLevelOrderBtnNodes' }),
      chapter(10, { tone: 'violet', at: [0, 0], in: 'latestLevelOrderBtnNodes' }),
    ),
    plate('videoChapters', 'onClickVideoChapters', '', '视频专区', { tone: 'red', at: [202, -470] }),
    node(
      'older',
      { at: [228, -376] },
      plate(
        'button(LevelOrderMoreOld)',
        'onMoreOldLevelOrderBtnClickEventHandle',
        '',
        '往期',
        { width: 144 },
        sprite('moreOldLevelOrderBtnsCtrlState', 'arrow', { at: [46, 5], scale: [1, -1] }),
      ),
      node(
        'moreOldLevelOrderBtns',
        { at: [-228, 376], opacity: 0, active: false },
        button('controlState(-1)', 'onMoreOldLevelOrderBtnClickEventHandle', {
          size: [AREA.width, AREA.height],
          text: '-1',
        }),
        sprite(
          'subButtons',
          'paper',
          { slices: 56, at: [0, -40], size: [620, 560] },
          scrollView('subButtonsScrollView', { size: [580, 510], columns: 3, spacing: [10, 12] }, ...olderChapters),
        ),
      ),
    ),
  ),
  label(
    'info',
    '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
    { ...ink, fontSize: 20, at: [0, -542], color: '#ffffff' },
  ),
  label('releaseVersion', '', { ...ink, fontSize: 20, at: [-270, 545] }),
);
