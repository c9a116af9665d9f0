import { fadeTo, wait } from '#engine/actions';
import { fitAround } from '#engine/layout';
import { sceneName } from '#engine/loader';
import { label, picture, scene } from '#engine/scene';
import { TextManager } from '#progression/textManager';
import { breakWell } from '../scene/lineBreaks';
import { Dialog } from './dialog';

/** Just below a question of two lines. */
const TOP = 374;

const sentence = scene({
  sheet: picture('levelScene.sheet'),
  text: label('', { y: 2, fontSize: 30, maxWidth: 430 }),
});

/** Consoles after a loss, between the question and the scene, and takes no touches. */
export class LevelPlayedResultLabel extends Dialog.on(sentence) {
  override onLoad(): void {
    const { node, text, sheet } = this;
    text.text = TextManager.instance.overText(sceneName());
    if (!text.text) {
      node.destroy();
      return;
    }
    breakWell(text);
    sheet.slices = { left: 30, right: 30, top: 30, bottom: 30 };
    fitAround(sheet, text, 20);
    node.y = TOP - sheet.height / 2;
    node.opacity = 0;
    node.run(fadeTo(255, 0.25), wait(3.5), fadeTo(0, 0.25), () => node.destroy());
  }
}
