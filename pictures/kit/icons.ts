import type { Art } from './art';
import { type Drawing, draw, type Sketch, sketch } from './draw';
import { fill, stroke } from './shapes';
import { melt } from './together';

const coloured = (drawing: Drawing) => (size: number) => draw(drawing, size);
const white = (name: Sketch) => (size: number) => sketch(name, size, 'white');

/** Icons of things are coloured; icons of what a button does are white. */
const icons = {
  key: coloured('🔑'),
  lock: coloured('🔒'),
  crown: coloured('👑'),
  star: coloured('⭐'),
  gift: coloured('🎁'),
  hint: coloured('💡'),
  sound: coloured('🔊'),
  silence: coloured('🔇'),
  cross: coloured('❌'),
  tick: (size: number) => draw('✔️', size, { swap: { '#785dc8': 'green' } }),
  close: (size: number) => draw('✖️', size, { swap: { '#785dc8': 'white' } }),
  home: (size: number) => fill('M-36 2L0 -32L36 2H26V32H9V12H-9V32H-26V2Z', 'white', 7).fit({ width: size }),
  replay: (size: number) =>
    melt(stroke('M18 -24A30 30 0 1 0 30 4', 13, 'white'), fill('M12 -42L40 -20L8 -4Z', 'white', 6))
      .centre()
      .fit({ height: size }),
  next: white('play-button'),
  list: white('hamburger-menu'),
  share: white('share'),
};

/**
 * An icon of the game's own screens, centred on the origin. `size` is its longer side, in design units.
 *
 * @example button(92, 84, 'cyan', icon('home', 44))
 */
export const icon = (name: keyof typeof icons, size: number): Art => icons[name](size);
