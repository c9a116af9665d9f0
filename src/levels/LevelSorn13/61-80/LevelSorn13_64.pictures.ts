import { type Art, draw, type Face, group, panel, person, rect, rod, sketch, states, steps, word } from '#draw';

const buildings = [
  sketch('castle', 150, 'white').at(0, 0),
  sketch('rocket', 120, 'white').at(-145, 0),
  sketch('steam-locomotive', 140, 'white').at(145, 0),
];
/** "Budget: 3 yuan 50" */
const budget = [word('预算：三块五', 50, { colour: 'white' }).plain().at(-60, 0), draw('⛺', 120).ink().at(150, 0)];

/** The boss behind the huge plan that he unrolls. */
const unrolling = (face: Face, plan: readonly Art[] = buildings) =>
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

/** Half a tent, and the half of the boss for which there was no money. */
const camping = group(
  person('boss', 330, { pose: 'lie', face: 'sleep' }).ink().at(0, 40),
  draw('⛺', 360).crop(180, 360, -90, 0).ink().at(-5, 40),
);

export const pictures = {
  ...states({
    icon: unrolling('smug'),
    iconStartled: unrolling('shock'),
    iconHappy: unrolling('happy'),
    iconCamping: camping,
    iconBroke: unrolling('shy', budget),
  }),
  bt: panel(86, 82, 'white', 18).ink(),
};
