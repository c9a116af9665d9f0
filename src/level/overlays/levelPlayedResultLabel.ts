/** The consoling sentence after a loss that does not end the level. It can show that of a win too. */
import { fadeTo, wait } from '#engine/actions';
import { engine } from '#engine/engine';
import type { Box } from '#engine/geometry';
import { fitAround } from '#engine/layout';
import { sceneName } from '#engine/loader';
import { log } from '#engine/log';
import { type Node, worldBox } from '#engine/node';
import { label, picture, scene } from '#engine/scene';
import { TextManager } from '#progression/textManager';
import { type LevelPlayedResultType, runningLevel } from '../runningLevel';
import { fitText } from '../scene/lineBreaks';
import { Dialog } from './dialog';

/** The y of the middle of the strip below the card, where the sheet covers neither question nor scene. */
const STRIP = -514;
/** The y of the lower edge of the lowest keyboards, which a sheet of two lines keeps below. */
const KEYBOARDS = -481;
/**
 * The y of the upper edge of the help buttons that appear at the foot after some losses, and lie in front of the sheet.
 */
const HELP_BUTTONS = -470;
/** The y of the sheet's upper edge if it covers fewer controls there: just below a question of two lines. */
const TOP = 374;
/** The units between the sheet's widest text and each edge of the screen. */
const ASIDE = 30;
/** The height of the tallest text in units: two lines at size 24. */
const TALLEST = 58;

const sentence = scene({
  sheet: picture('levelScene.sheet'),
  text: label('', { y: 1 }),
});

/** Shows the level's text for a loss below the card for 4 s, or until the level is won. It takes no touches. */
export class LevelPlayedResultLabel extends Dialog.on(sentence) {
  /** The result whose sentence is shown. Default: a loss. */
  resultType: LevelPlayedResultType = 'Lose';

  /** Shows the running level's sentence for a loss. */
  override onLoad(): void {
    this.setLevelResult('Lose', sceneName());
  }

  /**
   * Fades a sentence in and out, then destroys the node; at once if the level has no such text.
   * @param level The level's scene name, or its number in the current level order.
   */
  setLevelResult(type: LevelPlayedResultType, level: string | number): void {
    const { node, text, sheet } = this;
    if (type === 'Playing') {
      log.error('出错了,这个地方不应该调到');
      return;
    }
    this.resultType = type;
    const words = type === 'Win' ? TextManager.instance.winText(level) : TextManager.instance.overText(level);
    if (!words) {
      node.destroy();
      return;
    }
    fitText(text, words, engine.stage.width - 2 * ASIDE, TALLEST, 30);
    sheet.slices = { left: 30, right: 30, top: 30, bottom: 30 };
    fitAround(sheet, text, 8);
    sheet.width += 24;
    this.place();
    node.opacity = 0;
    node.runAs('show', fadeTo(255, 0.25), wait(3.5), fadeTo(0, 0.25), () => node.destroy());
  }

  /** Removes the sentence about a loss when the level is won. */
  override update(): void {
    if (this.resultType === 'Lose' && runningLevel()?.playedResultType === 'Win') this.node.destroy();
  }

  /** Puts the sheet where it can be read and covers the fewest controls. Call it again when a control appears. */
  place(): void {
    const { node, sheet } = this;
    const covers = (y: number, inFront = false) => {
      node.y = y;
      const others = node.parent?.children.filter(({ z }) => (inFront ? z > node.z : z < node.z)) ?? [];
      return others.reduce((sum, thing) => sum + coveredIn(thing, worldBox(sheet)), 0);
    };
    const [below, above] = [Math.min(STRIP, KEYBOARDS - sheet.height / 2), TOP - sheet.height / 2];
    if (covers(below, true) > 0) node.y = HELP_BUTTONS + sheet.height / 2;
    else node.y = covers(above) < covers(below) ? above : below;
  }
}

/** The area that `box` shares with things in `node` which take touches, in square units. */
function coveredIn(node: Node, box: Box): number {
  if (!node.active) return 0;
  const own = worldBox(node);
  const width = Math.min(own.x + own.width, box.x + box.width) - Math.max(own.x, box.x);
  const height = Math.min(own.y + own.height, box.y + box.height) - Math.max(own.y, box.y);
  const area = node.hasTouchListeners && width > 0 && height > 0 ? width * height : 0;
  return node.children.reduce((sum, child) => sum + coveredIn(child, box), area);
}
