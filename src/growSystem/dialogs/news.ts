/**
 * What the promotion and the two tips share: after a win they bring their news on the paper below the level's photo.
 */
import type { Component } from '#engine/component';
import type { Node } from '#engine/node';
import { button, curtain, label, layer, type Place, picture, type SceneParts } from '#engine/scene';
import { captionButton, Dialog } from '#level/overlays/dialog';
import { enliven, rise } from '#level/result/entrance';
import { Photo, TOP } from '#level/result/photo';
import { BUTTONS } from '#level/result/resultScene';
import { runningLevel } from '#level/runningLevel';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';

/** The place of the ribbon on the paper, measured from its top edge. The result's title lies there too. */
export const RIBBON: Place = { x: 26, y: -2, scale: 0.8 };
/** The x of the words, to the right of the figure. */
export const WORDS_X = 88;
/** A scene part: the festive inside of the paper. */
export const shine = (place: Place = {}) => picture('GrowPrompt.shine', { y: -188, ...place });
/** The y of the result's large button, from the paper's top edge. */
export const BUTTON_Y = BUTTONS - TOP;

/**
 * The scene parts of a tip. All lie in the `container`, which is hidden until `showNews`.
 * @param figure who or what is new, standing on its place
 * @param title what lies on the ribbon
 * @param words what lies on the paper, measured from its top edge
 */
export const news = <const F extends SceneParts, const T extends SceneParts, const W extends SceneParts>(
  figure: F,
  title: T,
  words: W,
) => ({
  container: layer(
    {
      touchEventPropagationStopper: curtain({ opacity: 0 }),
      sheet: layer(
        {
          shine: shine(),
          ribbon: picture('GrowPrompt.ribbon', RIBBON, title),
          ...words,
          goHome: captionButton('回首页', { x: 130, y: BUTTON_Y }),
          close: button('dialog.close', { x: 212, y: -12 }),
        },
        { y: TOP },
      ),
      figure: layer(figure, { x: -154, y: TOP - 280 }),
    },
    { active: false },
  ),
});

/** A scene part: what is written on the ribbon. */
export const ribbonLabel = (text = '') => label(text, { fontSize: 44, tint: 0xffffff });

/** A scene part: a gold medal with a number, at the left end of the ribbon. */
export const medal = <const I extends SceneParts>(inside: I) => picture('GrowPrompt.medal', { x: -178, y: 4 }, inside);

interface News extends Component {
  readonly container: Node;
  readonly sheet: Node;
  readonly ribbon: Node;
  readonly figure: Node;
}

/** Shows the news after `seconds`, with a `sound`, and takes the photo of the level that has been won. */
export function showNews(dialog: News, button: Node, seconds: number, sound: 'upgrade' | 'build'): void {
  const photo = Photo.of(dialog.node.parent as Node);
  dialog.after(seconds, () => {
    dialog.after(0.1, () => AudioManager.Instance.playEffectWX(sound));
    const { container, sheet, ribbon, figure } = dialog;
    container.active = true;
    photo.take(runningLevel()?.levelIndex ?? 0, true);
    photo.glideAbove(TOP);
    rise(sheet);
    enliven({ title: ribbon, figure, traitFunction: button }, true);
  });
}

/** The base of the two prompts that tell of something to be taken on the start scene. */
export abstract class Tips extends Dialog {
  /** Called when the player closes the prompt, but not when it ends in any other way. */
  onCloseCallback = () => {};

  onClickClose(): void {
    this.onCloseCallback();
    this.node.destroy();
  }
  onClickGoToStartScene(): void {
    AudioManager.Instance.playEffectWX('clickOut');
    goTo('StartScene');
  }
}
