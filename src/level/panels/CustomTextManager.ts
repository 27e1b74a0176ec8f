import { attachScript } from '../../engine/bind.ts';
import { methodsOf } from '../../engine/button.ts';
import { editBox } from '../../engine/editBox.ts';
import { label } from '../../engine/label.ts';
import { panel, shade } from '../../engine/panel.ts';
import type { Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, pill, ribbon } from '../../panels/pieces.ts';
import { CustomTextLayer } from './CustomTextLayer.ts';
import pictures from './CustomTextManager.svg';

const its = methodsOf<CustomTextLayer>();

type Spot = [x: number, y: number];

interface Names {
  /** How many have a name. */
  people?: 2 | 3;
  /** One box for each name; side by side, unless the scene says otherwise. */
  inputBoxesPos?: Spot[];
  /** Who they are: pictures of the level's own sheet, and where they stand. */
  icons?: Record<string, Spot>;
  titlePos?: Spot;
  customStartPos?: Spot;
  directStartPos?: Spot;
  tipsNodePos?: Spot;
}

/** Over somebody's head: a letter, until the player has found a name. The first box names A. People who stand close need a smaller `width`. */
export const nameTag = (letter: string, at: Spot, width = 164) =>
  label('', letter, {
    at,
    size: [width, 44],
    in: 'customLabel',
    fontSize: 32,
    bold: true,
    color: '#fff',
    outline: { color: '#6b4226', width: 8 },
  });

/** Where the boxes of two or three people stand. */
const sideBySide = { 2: [-125, 125], 3: [-190, 0, 190] };

/** In front of everything that a level puts on itself. */
const FOREMOST = 32767;

/** The last thing in a scene whose people have names of the player's choice. */
export const customTextManager =
  ({
    people = 3,
    inputBoxesPos = sideBySide[people].map((x): Spot => [x, -70]),
    icons = { customIcon: [0, 160] },
    titlePos = [0, 422],
    customStartPos = [0, -231],
    directStartPos = [0, -299],
    tipsNodePos = [0, directStartPos[1] - 78],
  }: Names = {}): Plan =>
  sheet => {
    const box = (at: Spot) => () =>
      editBox('', {
        picture: 'field',
        slices: 30,
        size: [180, 76],
        at,
        placeholder: '点击编辑昵称',
        maxLength: 5,
        fontSize: 26,
        in: 'inputBoxArr',
      })(pictures);
    const layer = panel(
      'CustomTextLayer',
      { depth: FOREMOST },
      shade(),
      card(
        'paper',
        { size: [610, 920] },
        ribbon('title', '给他们起名字', { at: titlePos, tone: 'orange' }),
        ...Object.entries(icons).map(([name, at]) => sprite('', name, { at })),
        ...inputBoxesPos.map(box),
        pill('customStart', its.onClickCustom, '就叫这些名字', {
          tone: 'green',
          at: customStartPos,
          size: [360, 100],
          scale: 0.72,
        }),
        pill('directStart', its.onClickDefault, '直接开始', { tone: 'blue', at: directStartPos, scale: 0.58 }),
        label('tipsNode', '温馨提示：胜利后可将\n视频分享给好友', {
          at: tipsNodePos,
          fontSize: 32,
          lineHeight: 40,
          color: '#e5382a',
        }),
      ),
    )(sheet);
    attachScript(layer, new CustomTextLayer());
    return layer;
  };
