import { type Art, fridge, group, melt, oval, stroke, word } from '#draw';

/** A shut fridge, 170 wide, with an elephant's trunk caught in its door. */
export const fridgeWithTrunk: Art = group(
  melt(
    stroke('M-70 40Q-104 62 -126 40', 32, '#A9B7D6'),
    stroke('M-122 44C-146 24 -120 -2 -142 -20', 25, '#A9B7D6'),
    stroke('M-98 38V52M-112 34L-118 46M-122 22L-134 24', 3, 'stone'),
    oval(32, 20, 'blush').turn(-40).at(-145, 23),
    oval(5, 7, 'ink').at(-149, 20),
    oval(5, 7, 'ink').at(-141, 27),
  ).ink(),
  fridge(170),
);

/** A shut fridge with a giraffe's tail caught in its door. */
export const fridgeWithTail = (width: number): Art =>
  group(
    melt(stroke('M-70 50Q-112 46 -112 84', 11, 'gold'), oval(22, 34, 'bark').at(-112, -94))
      .scale(width / 170)
      .ink(),
    fridge(width),
  );

/** The caption of a step of the recipe, legible on any place. */
export const stepCaption = (text: string): Art => word(text, 34, { rim: 'white' });
