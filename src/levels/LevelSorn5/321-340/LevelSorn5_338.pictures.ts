import { draw, group, panel, person, place, rect, spray, states, stroke, towel } from '#draw';

const wetDog = person('dog', 400, { face: 'freeze', pose: 'fold' });
const dryDog = person('dog', 400, { face: 'happy' });
const bath = towel(230, { colour: 'rose' });

export const pictures = {
  frame: panel(510, 820, 'white', 28),
  /** A garden with a washing line far above it. */
  garden: group(
    rect(510, 3100, '#C4EAFF').plain(),
    rect(510, 1400, 'meadow').at(0, -850).plain(),
    place('garden', 510, 820).plain(),
    ...[-215, 215].map((x) => rect(18, 860, 'wood', 6).at(x, 220)),
    stroke('M-215 -636Q0 -610 215 -636', 6, 'bark'),
    draw('🧦', 84).at(-150, 580),
    draw('👕', 100).at(150, 578),
  ),
  towel: bath,
  ...states({
    girl1: group(wetDog, spray(230, 300).fade(0.8)),
    girl2: group(dryDog, bath.turn(0).fit({ height: 170 }).at(0, -70)),
  }),
};
