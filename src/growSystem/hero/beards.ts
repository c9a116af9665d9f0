/** The hero's beards, which grow with his rank. They leave the mouth free, which is a picture of its own. */
import { type Colour, fill, melt, onHead, stroke } from '#draw';

const both = (d: string, colour: Colour, rounding: number) => {
  const half = fill(d, colour, rounding);
  return melt(half.flip(), half);
};
const curled = both(
  'M0.8 14.4C5 12.2 9 15 13 14.6Q16 14 16.5 11.5Q19 17.5 13.5 18.2C8 18.8 4 17.6 0.8 16.4Z',
  'hair',
  0.5,
);

/** A young man's moustache. */
export const moustache = onHead(curled);

/** An official's moustache and small beard. */
export const goatee = onHead(curled, fill('M-6.5 32Q0 34.5 6.5 32Q6 42 0 49Q-6 42 -6.5 32Z', 'hair', 1));

/** The beard of a great lord. */
export const lordlyBeard = onHead(
  both('M0.8 14.2C6 12 12 13.6 16 18Q20 22 20.5 31Q15.5 22.5 11 19.6C7 17.8 3 17.6 0.8 16.6Z', 'hair', 0.8),
  fill('M-15 31Q0 35.5 15 31Q15 38 9 40Q6 46 0 49Q-6 46 -9 40Q-15 38 -15 31Z', 'hair', 1.4),
);

/** The beard of an old man who has nothing left to worry about. */
export const whiteBeard = onHead(
  both('M29 -18L37 -16V6L31 6Z', 'white', 0),
  fill(
    'M-33 4C-27 24 -16 32 0 32C16 32 27 24 33 4C43 26 36 44 25 46Q20 57 10 57Q5 65 0 66Q-5 65 -10 57Q-20 57 -25 46C-36 44 -43 26 -33 4Z',
    'white',
    1,
  ),
  stroke('M-13 42Q-11 49 -7 53M13 42Q11 49 7 53M0 44V58', 2, 'lilac'),
  both('M0.8 13.6C7 10 17 11 25 19Q18 20 12 19.4C7 19 3 18 0.8 17Z', 'white', 1),
);
