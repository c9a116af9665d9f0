import type { EasterEggHooks } from '#level/growthHooks';

/** The hidden gestures that each give a wife, by the screen and the thing that they are hidden in. */
export const EasterEggWifeStyle = {
  Handle: {} satisfies EasterEggHooks,
};
