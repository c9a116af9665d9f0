/** The consoling sentence after a loss that does not end the level. */
import { fadeTo, wait } from '#engine/actions';
import { fitAround } from '#engine/layout';
import { sceneName } from '#engine/loader';
import { label, picture, scene } from '#engine/scene';
import { TextManager } from '#progression/textManager';
import { runningLevel } from '../runningLevel';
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
  /** Fades the sentence in and out, then destroys the node; at once if the level has no such text. */
  override onLoad(): void {
    const { node, text, sheet } = this;
    text.text = TextManager.instance.overText(sceneName());
    if (!text.text) {
      node.destroy();
      return;
    }
    balanceLines(text);
    sheet.slices = { left: 30, right: 30, top: 30, bottom: 30 };
    fitAround(sheet, text, 20);
    node.y = TOP - sheet.height / 2;
    node.opacity = 0;
    node.run(fadeTo(255, 0.25), wait(3.5), fadeTo(0, 0.25), () => node.destroy());
  }

  /** Removes the sentence when the level is won. */
  override update(): void {
    if (runningLevel()?.playedResultType === 'Win') this.node.destroy();
  }
}
