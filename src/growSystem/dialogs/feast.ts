/** The look that the promotion and the two tips share: a figure in a turning light, on a sheet with the good news. */
import { eased, fadeTo, moveTo, scaleTo, wait } from '#engine/actions';
import type { Component } from '#engine/component';
import { curtain, type LabelOptions, label, layer, type PartsOf, picture, type SceneParts } from '#engine/scene';
import { Dialog, paper } from '#level/overlays/dialog';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';
import { celebrate } from '../celebrate';
import { confetti, landing } from './arrivals';

/** The height of the sheet, in units. */
const SHEET = 280;
/** The height of the ribbon's middle above that of the sheet, in units. */
const RIBBON = SHEET / 2 - 4;
const SHEET_Y = -262;
/** The colour and the opacity of the darkness round the light. */
const [NIGHT, DARK] = [0x3c1040, 205];
const LIGHT_SCALE = 2.3;

/** The places and sizes of the single stars, from the middle of the light. */
const stars = [
  [-214, 40, 1],
  [206, 86, 0.8],
  [-150, 196, 0.7],
  [130, 228, 1],
  [-205, -88, 0.6],
  [222, -52, 0.9],
  [-20, 282, 0.7],
] as const;

/**
 * The scene parts of a feast. All lie in the `container`, which is hidden until `showFeast`.
 * @param figure who or what is celebrated; it stands on the ribbon, and its place is measured from there
 * @param words what lies on the sheet, measured from its middle
 */
export const feast = <const F extends SceneParts, const W extends SceneParts>(figure: F, words: W) => ({
  container: layer(
    {
      darkness: curtain({ tint: NIGHT, opacity: DARK }),
      light: picture('GrowPrompt.light', { y: 50, scale: LIGHT_SCALE }),
      lanterns: [-1, 1].map((side) =>
        picture('GrowPrompt.lantern', { x: 196 * side, y: 568, anchorY: 1, life: 'sway' }),
      ),
      stars: layer({ star: stars.map(([x, y, scale]) => picture('GrowPrompt.star', { x, y, scale })) }, { y: 50 }),
      cheer: picture('GrowPrompt.cheer', { y: 372, active: false }),
      sheet: layer(
        {
          background: paper(SHEET),
          ribbon: picture('GrowPrompt.ribbon', { y: RIBBON }),
          ...words,
        },
        { y: SHEET_Y },
      ),
      figure: landing(figure, { y: SHEET_Y + RIBBON + 34 }),
      confetti: confetti({ active: false }),
    },
    { active: false },
  ),
});

/** A scene part: what is written on the ribbon. */
export const ribbonLabel = (text = '', place: LabelOptions = {}) =>
  label(text, { y: RIBBON, fontSize: 44, tint: 0xffffff, ...place });

/** A scene part: a gold medal with a number, at the left end of the ribbon. */
export const medal = <const I extends SceneParts>(inside: I) =>
  picture('GrowPrompt.medal', { x: -178, y: RIBBON + 4 }, inside);

type NoParts = Record<never, never>;
type Feast = Component & PartsOf<ReturnType<typeof feast<NoParts, NoParts>>>;

/**
 * Shows a feast after `seconds`, with a `sound`: the light flares up, the sheet rises, and the figure drops in to
 * cheers.
 */
export function showFeast(dialog: Feast, seconds: number, sound: 'upgrade' | 'build'): void {
  dialog.after(seconds, () => {
    dialog.after(0.1, () => AudioManager.Instance.playEffectWX(sound));
    const { container, darkness, light, stars, sheet, lanterns, figure, cheer, confetti } = dialog;
    container.active = true;
    celebrate(light, stars);
    figure.on('landed', () => {
      cheer.active = confetti.active = true;
      cheer.scale = 0;
      cheer.run(eased(scaleTo(1, 0.35), 'backOut'));
    });
    darkness.opacity = 0;
    darkness.run(fadeTo(DARK, 0.25));
    light.scale = 0;
    light.run(wait(0.1), eased(scaleTo(LIGHT_SCALE, 0.5), 'backOut'));
    sheet.y -= 420;
    sheet.run(eased(moveTo(sheet.startPos, 0.4), 'backOut'));
    for (const [i, lantern] of lanterns.entries()) {
      lantern.y += 300;
      lantern.run(wait(0.2 + 0.1 * i), eased(moveTo(lantern.startPos, 0.5), 'backOut'));
    }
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
