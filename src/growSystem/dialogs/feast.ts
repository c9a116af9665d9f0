/** The promotion's look on the start scene: a figure in a turning light, on a sheet with the good news. */
import { eased, fadeTo, moveTo, scaleTo, wait } from '#engine/actions';
import type { Component } from '#engine/component';
import { curtain, layer, type PartsOf, picture, type SceneParts } from '#engine/scene';
import { paper } from '#level/overlays/dialog';
import { AudioManager } from '#shell/audioManager';
import { celebrate } from '../celebrate';
import { confetti, land } from './arrivals';

/** The height of the sheet, in units. */
const SHEET = 280;
/** The y of the sheet's top edge. */
const SHEET_Y = -122;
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
 * @param title what lies on the ribbon
 * @param words what lies on the sheet, measured from its top edge
 */
export const feast = <const F extends SceneParts, const T extends SceneParts, const W extends SceneParts>(
  figure: F,
  title: T,
  words: W,
) => ({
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
          background: { ...paper(SHEET), place: { y: -SHEET / 2 } },
          ribbon: picture('GrowPrompt.ribbon', { y: -4 }, title),
          ...words,
        },
        { y: SHEET_Y },
      ),
      figure: layer(figure, { y: SHEET_Y + 30 }),
      confetti: confetti({ active: false }),
    },
    { active: false },
  ),
});

type NoParts = Record<never, never>;
type Feast = Component & PartsOf<ReturnType<typeof feast<NoParts, NoParts, NoParts>>>;

/** Shows a feast after `seconds`: the light flares up, the sheet rises, and the figure drops in to cheers. */
export function showFeast(dialog: Feast, seconds: number): void {
  dialog.after(seconds, () => {
    dialog.after(0.1, () => AudioManager.Instance.playEffectWX('upgrade'));
    const { container, darkness, light, stars, sheet, lanterns, figure, cheer, confetti } = dialog;
    container.active = true;
    celebrate(light, stars);
    land(figure);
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
