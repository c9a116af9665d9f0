import { fadeTo, wait } from '#engine/actions';
import { Component } from '#engine/component';
import { fitAround } from '#engine/layout';
import { sceneName } from '#engine/loader';
import { INK, label, plate, scene } from '#engine/scene';
import { TextManager } from '#progression/textManager';
import { breakWell } from './lines';

const sentence = scene({
  rim: plate({ width: 0, height: 0, round: 30, tint: INK }),
  paper: plate({ width: 0, height: 0, round: 27, tint: 0xffffff }),
  text: label('', { fontSize: 30, maxWidth: 430 }),
});

/** Consoles after a loss, and takes no touches. */
export class LevelPlayedResultLabel extends Component.on(sentence) {
  override onLoad(): void {
    const { node, text, paper, rim } = this;
    text.text = TextManager.instance.overText(sceneName());
    if (!text.text) {
      node.destroy();
      return;
    }
    breakWell(text);
    fitAround(paper, text, 18);
    fitAround(rim, paper, 3.5);
    node.y = 345;
    node.opacity = 0;
    node.run(fadeTo(255, 0.25), wait(3.5), fadeTo(0, 0.25), () => node.destroy());
  }
}
