/** The dialog in which the player names a level's characters. `customNames` opens it. */
import type { Point } from '#engine/geometry';
import { grid, row } from '#engine/layout';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { hosts } from '#hosts/hosts';
import { fitText } from '../scene/lineBreaks';
import { CustomTextLayer } from './customTextLayer';
import { type NamesHandler, type NamesOptions, TOP } from './customTextScene';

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

/** Lays the dialog out for the characters of its level: their pictures, and a text box for each. */
export class CustomTextLayer2 extends CustomTextLayer {
  /** The addresses of the pictures that show the characters. */
  icons: readonly string[] = [];
  /** What the dialog shows, and what it calls as it begins. */
  options: NamesOptions = {};

  /** Lays the dialog out and connects its buttons. */
  override onLoad(): void {
    super.onLoad();
    this.createTipsLabel();
    this.customStart.y = this.directStart.y = TOP - 582 - this.#growth;
    this.showInputBox();
    this.#showPremise();
    this.showIcon();
    const { titlePos, customStartPos, directStartPos } = this.options;
    moveTo(this.title, titlePos);
    moveTo(this.customStart, customStartPos);
    moveTo(this.directStart, directStartPos);
    this.#call(this.options.onLoadEventHandle);
  }
  override onStart(): void {
    const { startEventHandle, firstFrameAfterStartEventHandle } = this.options;
    this.#call(startEventHandle);
    this.after(0, () => this.#call(firstFrameAfterStartEventHandle));
  }
  #call(handlers: readonly NamesHandler[] = []): void {
    for (const handler of handlers) handler(this);
  }

  /** Writes the note about sharing the recording where the host can record, and makes the paper high enough. */
  createTipsLabel(): void {
    const { tipsNode, background } = this;
    tipsNode.active = hosts.kuaishou?.recorder !== undefined;
    tipsNode.y = TOP - 657 - this.#growth;
    background.height = this.#growth + (tipsNode.active ? HEIGHT.withNote : HEIGHT.alone);
    background.y = TOP - background.height / 2;
    moveTo(tipsNode, this.options.tipsNodePos);
  }

  /** Shows a text box for each character, in rows of two, and removes the others. */
  showInputBox(): void {
    const { boxes, inputBoxArr, inputBoxLength } = this;
    const shown = inputBoxArr.slice(0, inputBoxLength);
    for (const box of inputBoxArr.slice(inputBoxLength)) box.destroy();
    grid(shown, { columns: 2, stepX: 212, stepY: ROW });
    if (inputBoxLength % 2 === 1) (shown.at(-1) as Node).x = 0;
    boxes.y = TOP - 486 - this.#growth + ((this.#rows - 1) * ROW) / 2;
    for (const [i, at] of (this.options.inputBoxesPos ?? []).entries()) moveTo(shown[i], at);
  }

  /** Shows the characters' pictures side by side, all at one scale, between the premise and the text boxes. */
  showIcon(): void {
    const { iconsLayer, boxes } = this;
    const pictures = this.icons.map((icon) => {
      const picture = iconsLayer.add(Object.assign(new Picture(), { name: 'customIcon' }));
      picture.show(icon);
      return picture;
    });
    const top = TOP - 55 - this.#premiseHeight;
    const boxesTop = boxes.y + (this.#rows * ROW) / 2;
    const height = Math.min(ICONS.height, top - boxesTop - 16);
    const width = pictures.reduce((sum, one) => sum + one.width, 0);
    const room = ICONS.width - ICONS.gap * (pictures.length - 1);
    const scale = Math.min(1, room / width, ...pictures.map((one) => height / one.height));
    for (const one of pictures) one.scale = scale;
    row(pictures, ICONS.gap);
    iconsLayer.y = (top + boxesTop) / 2;
    for (const [i, at] of (this.options.iconsPos ?? []).entries()) moveTo(pictures[i], at);
  }

  #showPremise(): void {
    const text = this.options.premise;
    if (text) fitText(this.premise, text, PREMISE.width, PREMISE.height);
    this.premise.y = TOP - 55 - this.#premiseHeight + PREMISE.height / 2;
  }

  get #rows(): number {
    return Math.ceil(this.inputBoxLength / 2);
  }
  get #premiseHeight(): number {
    return this.options.premise ? PREMISE.height + PREMISE.margin : 0;
  }
  /** The units by which the paper is higher than for three rows of text boxes. */
  get #growth(): number {
    return Math.max(0, Math.min(MOST_GROWTH, this.#premiseHeight + (this.#rows - ROWS) * ROW));
  }
}

/** Moves a node to a position in the dialog's space, if there is one. */
function moveTo(node: Node | undefined, at: Point | undefined): void {
  if (node?.parent && at) node.position = { x: at.x - node.parent.x, y: at.y - node.parent.y };
}
