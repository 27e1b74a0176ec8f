/*
 * Lays out the hub: background and title, the big start button, the rows of chapters with a
 * fold-out for the older ones, and the labels around them. Taps go to StartScene and, for the
 * fold-out, to StartSceneStyle. Behind the paper of the fold-out lies a way out of size FAR with
 * the same handler as the button that opens it, so a tap elsewhere folds it up again. Names of
 * nodes are relied on from outside: tests tap button(LevelOrder6) or videoChapters, so a new name
 * has to be changed there too.
 */
import type { Chapter } from '../core/chapters.ts';
import { button, methodsOf } from '../engine/button.ts';
import { label } from '../engine/label.ts';
import { FAR, TouchKeeper } from '../engine/panel.ts';
import { node } from '../engine/plan.ts';
import { AREA } from '../engine/scenes.ts';
import { scrollView } from '../engine/scrollView.ts';
import { sprite } from '../engine/sprite.ts';
import { wayOut } from '../engine/wayOut.ts';
import { chalk, ink } from '../panels/pieces.ts';
import { chapterButton, plate } from './chapterButton.ts';
import type { StartScene } from './StartScene.ts';
import type { StartSceneStyle } from './StartSceneStyle.ts';

/**
 * The component is imported as a type only, so this plan names its methods without loading it.
 */
const its = methodsOf<StartScene>();

/** One of the newest chapters: it breathes, and a light runs over it. */
const newest = (chapter: Chapter, x: number) =>
  chapterButton(
    `button(LevelOrder${chapter})`,
    chapter,
    { tone: 'violet', at: [x, 0], in: 'latestLevelOrderBtnNodes' },
    node(
      'lightMask',
      { size: [176, 64], at: [0, 6], clips: true },
      sprite('light', 'light', { at: [-200, 0], in: 'latestLevelOrderBtnLightNodes' }),
    ),
  );

/** Some of the older chapters come and go, and others are looked for by gestures: those have names of their own. */
const plain: Chapter[] = [4, 5, 11, 20, 21, 22, 30];
/**
 * The scroll view takes them in this order, in two rows. Chapters 6 to 10 are left out because
 * they have buttons of their own on the hub.
 */
const older: Chapter[] = [4, 5, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 31];
/**
 * Chapter 4 becomes button(LevelOrder4), while 12, which is not in plain, becomes btnLevelOrder12.
 * Whoever looks for a button by name has to make the same distinction.
 */
const olderButton = (chapter: Chapter) =>
  chapterButton(plain.includes(chapter) ? `button(LevelOrder${chapter})` : `btnLevelOrder${chapter}`, chapter, {
    width: 176,
  });

/** They lie below the hero and his house, which some of them have secrets with; whatever is pulled up there doesn't scroll. */
const olderChapters = node(
  'older',
  { at: [228, -376] },
  plate(
    'button(LevelOrderMoreOld)',
    methodsOf<StartSceneStyle>().onMoreOldLevelOrderBtnClickEventHandle,
    '往期',
    { width: 144 },
    sprite('moreOldLevelOrderBtnsCtrlState', 'arrow', { at: [47, 7], scale: [1, -1] }),
  ),
  node(
    'moreOldLevelOrderBtns',
    { at: [-228, 376], opacity: 0, active: false },
    wayOut('controlState(-1)', methodsOf<StartSceneStyle>().onMoreOldLevelOrderBtnClickEventHandle, {
      size: [FAR, FAR],
      bleeds: true,
      text: '-1',
    }),
    sprite(
      'subButtons',
      'paper',
      { slices: 56, at: [0, -216], size: [632, 226], with: () => [new TouchKeeper()] },
      scrollView(
        'subButtonsScrollView',
        { size: [596, 196], sideways: true, rows: 2, spacing: [12, 6], inset: [16, 7] },
        ...older.map(olderButton),
      ),
    ),
  ),
);

/**
 * The row at -376 has four places, 152 apart: index * 152 - 228 puts chapters 6, 7 and 8 at -228,
 * -76 and 76, and the button for older chapters takes the last one at 228. Its fold-out is moved
 * by [-228, 376], which cancels that place and centres it on the parent again. A wider button or a
 * fifth one in this row would need new numbers in both spots.
 */
export default node(
  'Canvas',
  { size: [AREA.width, AREA.height] },
  sprite('bg', 'bg', { bleeds: true }),
  sprite('fg', 'country', { at: [0, -162], bleeds: true }),
  sprite('title', 'title', { at: [0, 462], scale: 0.62 }),
  node(
    'levelOrderButtons',
    { depth: 1 },
    button(
      'button3',
      its.clickbt_fast_last,
      {
        picture: 'start',
        slices: { left: 48, right: 48 },
        at: [0, -172],
        size: [400, 116],
        in: 'latestLevelOrderBtnNodes',
      },
      label('whereTo', '开始游戏', { ...chalk, fontSize: 48, at: [0, 5], size: [350, 80] }),
    ),
    chapterButton('button', 1, { tone: 'green', at: [-202, -282] }),
    chapterButton('button3(LevelOrder2)', 2, { tone: 'green', at: [0, -282], goesOn: true }),
    chapterButton('button3(LevelOrder3)', 3, { tone: 'green', at: [202, -282], goesOn: true }),
    node(
      'buttonsLayout(OldLevelorder)',
      { at: [0, -376] },
      ...([6, 7, 8] as const).map((chapter, index) =>
        chapterButton(`button(LevelOrder${chapter})`, chapter, { width: 144, at: [index * 152 - 228, 0] }),
      ),
    ),
    node('buttonsLayout(NewLevelorder)', { at: [0, -470] }, newest(9, -202), newest(10, 0)),
    plate('videoChapters', its.onClickVideoChapters, '视频专区', { tone: 'violet', at: [202, -470] }),
    olderChapters,
  ),
  label(
    'info',
    '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
    { ...ink, fontSize: 22, at: [0, -540], active: false },
  ),
  label('releaseVersion', '', { ...ink, fontSize: 18, at: [0, 552] }),
  button(
    'top50_video',
    its.onClickRank,
    { at: [-280, 513], size: [80, 110] },
    sprite('', 'cup', { at: [0, 14] }),
    label('', '排行', { ...ink, fontSize: 26, bold: true, at: [0, -37] }),
  ),
);
