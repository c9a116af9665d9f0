/** The parts of the dialog in which the player names a level's characters, and what a level can choose about it. */
import type { Point } from '#engine/geometry';
import { label, layer, type PartsOf, picture, scene, textBox } from '#engine/scene';
import { captionButton, paper } from './dialog';

/** The names of characters that the player leaves unnamed. Their number is the most that a level can have. */
export const LETTERS = [...'ABCDEFGHIJ'];
/** The most characters that a name may have. */
const LONGEST = 5;
const RED = 0xf8312f;

/** The y of the paper's top edge. The ribbon on it stays clear of a question in two lines. */
export const TOP = 315;
const nameBox = picture(
  'nameBox',
  {},
  { field: textBox({ width: 200, height: 76, placeholder: '点击编辑昵称', maxLength: LONGEST, fontSize: 26 }) },
);

/** The scene of the dialog. `CustomTextLayer2` gives the parts their places. */
export const names = scene({
  background: paper(0),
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
