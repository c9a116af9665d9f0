/** The consoling sentence after a loss that does not end the level. It can show that of a win too. */
import { fadeTo, wait } from '#engine/actions';
import { fitAround } from '#engine/layout';
import { sceneName } from '#engine/loader';
import { log } from '#engine/log';
import { label, picture, scene } from '#engine/scene';
import { TextManager } from '#progression/textManager';
import { type LevelPlayedResultType, runningLevel } from '../runningLevel';
import { balanceLines } from '../scene/lineBreaks';
import { Dialog } from './dialog';

/** The y of the sheet's top edge, just below a question of two lines. */
const TOP = 374;

const sentence = scene({
  sheet: picture('levelScene.sheet'),
  text: label('', { y: 2, fontSize: 30, maxWidth: 430 }),
});

/** Shows the level's text for a loss below the question for 4 s, or until the level is won. It takes no touches. */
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
    text.text = type === 'Win' ? TextManager.instance.winText(level) : TextManager.instance.overText(level);
    if (!text.text) {
      node.destroy();
      return;
    }
    balanceLines(text);
    sheet.slices = { left: 30, right: 30, top: 30, bottom: 30 };
    fitAround(sheet, text, 20);
    node.y = TOP - sheet.height / 2;
    node.opacity = 0;
    node.runAs('show', fadeTo(255, 0.25), wait(3.5), fadeTo(0, 0.25), () => node.destroy());
  }

  /** Removes the sentence about a loss when the level is won. */
  override update(): void {
    if (this.resultType === 'Lose' && runningLevel()?.playedResultType === 'Win') this.node.destroy();
  }
}
