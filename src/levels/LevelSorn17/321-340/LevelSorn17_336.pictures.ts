import { bubble, type Colour, melt, oval, person, rect, ring, states } from '#draw';

/** Half of 188: a bar and two rings, which read 100. `half` is 1 for the upper and -1 for the lower one. */
const hundred = (half: 1 | -1, colour: Colour) =>
  melt(
    rect(46, 162, colour, 6).at(-200, 80 * half),
    ...[-66, 132].map((x) => ring(176, 176, 44, colour).at(x, 80 * half)),
  );

export const pictures = {
  ...states({
    // The middle piece hides the seam between the halves of the 1.
    number: melt(hundred(1, 'blue'), hundred(-1, 'blue'), rect(46, 40, 'blue').at(-200, 0)),
    numberUpper: hundred(1, 'blue'),
    numberLower: hundred(-1, 'rose'),
  }),
  pupil: person('boy', 260, { pose: 'cheer', face: 'happy' }),
  /** She has seen the line. */
  mum: person('mum', 340, { pose: 'hips', face: 'puzzled', look: 'left' }),
  /** "Mum, I've got two full marks!" */
  boast: bubble('妈！我考了双百！', 'middle'),
  line: melt(rect(470, 20, 'red', 10), oval(34, 34, 'red').at(-228, 0), oval(34, 34, 'red').at(228, 0)),
};
