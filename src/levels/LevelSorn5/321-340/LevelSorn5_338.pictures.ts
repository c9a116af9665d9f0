import { draw, group, oval, panel, person, place, rect, spray, states, stroke, towel } from '#draw';

const bath = towel(230, { colour: 'rose' });
/** Its wet coat is darker all over. */
const wetDog = person('dog', 400, { face: 'strain', pose: 'fold', skin: '#B8763A' });
const dryDog = person('dog', 400, { face: 'happy', pose: 'carry', hold: bath.fit({ height: 150 }) });

export const pictures = {
  frame: panel(510, 820, 'white', 28),
  /** A garden with a washing line far above it. */
  garden: group(
    rect(510, 3100, '#C4EAFF').plain(),
    rect(510, 1400, 'meadow').at(0, -850).plain(),
    place('garden', 510, 820).plain(),
    ...[-215, 215].map((x) => rect(18, 980, 'wood', 6).at(x, 200)),
    stroke('M-215 -676Q0 -650 215 -676', 6, 'bark'),
    draw('🧦', 84).at(-150, 620),
    draw('👕', 100).at(150, 618),
  ),
  towel: bath,
  ...states({
    girl1: group(oval(230, 34, 'ice').plain().at(0, -200), wetDog, spray(230, 300).fade(0.8)),
    girl2: dryDog,
  }),
};
