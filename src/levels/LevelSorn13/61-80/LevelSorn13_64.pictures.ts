import { type Art, draw, type Face, group, panel, person, rect, rod, sketch, states, steps } from '#draw';

const castle = sketch('castle', 150, 'white').at(0, 0);
const train = sketch('steam-locomotive', 140, 'white').at(145, 0);
const rocket = sketch('rocket', 120, 'white').at(-145, 0);

/** The boss behind the huge plan that he unrolls. */
const unrolling = (face: Face, plan: readonly Art[] = [castle, train, rocket]) =>
  group(
    person('boss', 330, { pose: 'lift', face }).ink().at(0, 30),
    group(
      rect(450, 170, 'navy', 6),
      ...steps(-200, 200, 50).map((x) => rect(2, 164, 'blue').at(x, 0)),
      ...steps(-50, 50, 50).map((y) => rect(446, 2, 'blue').at(0, y)),
      ...plan,
    ).at(0, -50),
    rod(490).at(0, 40),
    rod(490).at(0, -140),
  );

export const pictures = {
  ...states({
    icon: unrolling('smug'),
    iconStartled: unrolling('shock'),
    iconHappy: unrolling('happy'),
    /** The rocket has left the plan. */
    iconLaunched: group(
      unrolling('wow', [castle, train, draw('💨', 90).turn(-90).at(-145, -10)]).ink(),
      draw('🚀', 130).ink().at(-150, 125),
    ),
  }),
  bt: panel(86, 82, 'white', 18).ink(),
};
