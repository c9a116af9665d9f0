/** The parts and the layout of the dialog in which the player names a level's characters. */
import type { Point } from '#engine/geometry';
import { grid, row } from '#engine/layout';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { label, layer, type PartsOf, picture, scene, textBox } from '#engine/scene';
import { fitText } from '../scene/lineBreaks';
import { captionButton, paper } from './dialog';

/** The names of characters that the player leaves unnamed. Their number is the most that a level can have. */
export const LETTERS = [...'ABCDEFGHIJ'];
/** The most characters that a name may have. */
const LONGEST = 5;
const RED = 0xf8312f;

/** The y of the paper's top edge. The ribbon on it stays clear of a question in two lines. */
const TOP = 315;
/** The height of the paper without growth, with the note below the buttons and without it. */
const HEIGHT = { withNote: 720, alone: 674 };
/** The units by which the paper can grow, so that it stays on the screen. */
const MOST_GROWTH = 130;
/** The units from one row of text boxes to the next. */
const ROW = 88;
/** The rows of text boxes that have room without growth. */
const ROWS = 3;
/** The space for the premise, in units. */
const PREMISE = { width: 400, height: 72, margin: 8 };
/** The space for the characters' pictures, and the units between two of them. */
const ICONS = { width: 400, height: 260, gap: 16 };

const nameBox = picture(
  'nameBox',
  {},
  { field: textBox({ width: 200, height: 76, placeholder: '点击编辑昵称', maxLength: LONGEST, fontSize: 26 }) },
);

/** The scene of `CustomTextLayer`. `layOut` gives the parts their places. */
export const names = scene({
  background: paper(HEIGHT.withNote),
  title: picture('title', { y: TOP }),
  premise: label(''),
  iconsLayer: layer({}),
  boxes: layer({ inputBoxArr: LETTERS.map(() => nameBox) }),
  customStart: captionButton('自定义开始', { colour: 'green', width: 200, x: -105 }),
  directStart: captionButton('直接开始', { width: 200, x: 105 }),
  tipsNode: label('温馨提示：胜利后可将\n视频分享给好友', { fontSize: 24, lineHeight: 28, tint: RED }),
});

/**
 * What the dialog shows and where, and what it calls as it begins. Everything may be left out; positions are in units
 * from the screen's middle.
 */
export interface NamesOptions {
  /** A text that tells how the story begins. Default: none. */
  readonly premise?: string;
  /** The keys of the level's pictures that show the characters. Default: `customIcon` alone. */
  readonly iconsString?: readonly string[];
  /** A position for each of these pictures. Default: side by side above the text boxes. */
  readonly iconsPos?: readonly Point[];
  /** A position for each text box. Default: in rows of two. */
  readonly inputBoxesPos?: readonly Point[];
  /** The position of the dialog's title. */
  readonly titlePos?: Point;
  /** The position of "自定义开始". */
  readonly customStartPos?: Point;
  /** The position of "直接开始". */
  readonly directStartPos?: Point;
  /** The position of the note about sharing the recording. */
  readonly tipsNodePos?: Point;
  /** Called when the dialog has been laid out. */
  readonly onLoadEventHandle?: readonly NamesHandler[];
  /** Called at the dialog's start. */
  readonly startEventHandle?: readonly NamesHandler[];
  /** Called one tick after the dialog's start. */
  readonly firstFrameAfterStartEventHandle?: readonly NamesHandler[];
}

/** Called with the dialog as it begins. */
export type NamesHandler = (dialog: PartsOf<typeof names.parts>) => void;

/** Lays out the dialog for `count` names and the pictures at the addresses `icons`. */
export function layOut(
  parts: PartsOf<typeof names.parts>,
  count: number,
  icons: readonly string[],
  layout: NamesOptions,
): void {
  const { background, title, premise, iconsLayer, boxes, inputBoxArr, customStart, directStart, tipsNode } = parts;
  const rows = Math.ceil(count / 2);
  const premiseHeight = layout.premise ? PREMISE.height + PREMISE.margin : 0;
  const growth = Math.max(0, Math.min(MOST_GROWTH, premiseHeight + (rows - ROWS) * ROW));
  background.height = growth + (tipsNode.active ? HEIGHT.withNote : HEIGHT.alone);
  background.y = TOP - background.height / 2;
  customStart.y = directStart.y = TOP - 582 - growth;
  tipsNode.y = TOP - 657 - growth;

  for (const box of inputBoxArr.slice(count)) box.destroy();
  grid(inputBoxArr.slice(0, count), { columns: 2, stepX: 212, stepY: ROW });
  if (count % 2 === 1) (inputBoxArr[count - 1] as Node).x = 0;
  boxes.y = TOP - 486 - growth + ((rows - 1) * ROW) / 2;

  const top = TOP - 55 - premiseHeight;
  if (layout.premise) fitText(premise, layout.premise, PREMISE.width, PREMISE.height);
  premise.y = top + PREMISE.height / 2;
  // The pictures get what is left between the premise and the text boxes.
  const boxesTop = boxes.y + (rows * ROW) / 2;
  showIcons(iconsLayer, icons, Math.min(ICONS.height, top - boxesTop - 16));
  iconsLayer.y = (top + boxesTop) / 2;

  const places: [Node | undefined, Point | undefined][] = [
    [title, layout.titlePos],
    [customStart, layout.customStartPos],
    [directStart, layout.directStartPos],
    [tipsNode, layout.tipsNodePos],
    ...(layout.iconsPos ?? []).map((at, i): [Node | undefined, Point] => [iconsLayer.children[i], at]),
    ...(layout.inputBoxesPos ?? []).map((at, i): [Node | undefined, Point] => [inputBoxArr[i], at]),
  ];
  for (const [node, at] of places)
    if (node?.parent && at) node.position = { x: at.x - node.parent.x, y: at.y - node.parent.y };
}

/** Shows the pictures side by side, all at one scale, so that they are at most `height` units high. */
function showIcons(iconsLayer: Node, icons: readonly string[], height: number): void {
  const pictures = icons.map((icon) => {
    const picture = iconsLayer.add(Object.assign(new Picture(), { name: 'customIcon' }));
    picture.show(icon);
    return picture;
  });
  const width = pictures.reduce((sum, one) => sum + one.width, 0);
  const room = ICONS.width - ICONS.gap * (pictures.length - 1);
  const scale = Math.min(1, room / width, ...pictures.map((one) => height / one.height));
  for (const one of pictures) one.scale = scale;
  row(pictures, ICONS.gap);
}
