import type { Art } from './art';
import { type Drawing, draw, type Sketch, sketch } from './draw';
import { fill, stroke } from './shapes';
import { melt } from './together';

const thing = (sign: Drawing) => (size: number) => draw(sign, size);
const sign = (name: Sketch) => (size: number) => sketch(name, size, 'white');

/** Signs of the game's own screens: things in their colours, what a button does in white. */
const icons = {
  key: thing('🔑'),
  lock: thing('🔒'),
  crown: thing('👑'),
  star: thing('⭐'),
  gift: thing('🎁'),
  hint: thing('💡'),
  sound: thing('🔊'),
  silence: thing('🔇'),
  cross: thing('❌'),
  tick: (size: number) => draw('✔️', size, { swap: { '#785dc8': 'green' } }),
  close: (size: number) => draw('✖️', size, { swap: { '#785dc8': 'white' } }),
  home: (size: number) => fill('M-36 2L0 -32L36 2H26V32H9V12H-9V32H-26V2Z', 'white', 7).fit({ width: size }),
  replay: (size: number) =>
    melt(stroke('M18 -24A30 30 0 1 0 30 4', 13, 'white'), fill('M12 -42L40 -20L8 -4Z', 'white', 6))
      .centre()
      .fit({ height: size }),
  next: sign('play-button'),
  list: sign('hamburger-menu'),
  share: sign('share'),
};

export const icon = (name: keyof typeof icons, size: number): Art => icons[name](size);
