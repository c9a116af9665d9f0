/** The recipes of the building animation: dust flies, a drum is beaten and a mallet knocks. */
import { type Art, type Colour, darker, drum, group, lighter, melt, numbered, oval, rect, states, stroke } from '#draw';
import type { Recipes } from '../../../../pictures/recipes';

type Puff = readonly [x: number, y: number, size: number];

/** A cloud of dust round the origin. Puffs that touch melt into one. */
function dust(...puffs: readonly Puff[]): Art {
  const balls = (tone: Colour, share: number) =>
    puffs.map(([x, y, size]) => oval(size * share, size * share, tone).at(x, y + (size * (1 - share)) / 2));
  const curl = ([x, y, size]: Puff) =>
    stroke('M-26 4A26 26 0 0 1 20 -16', 5, '#D9B780')
      .scale(size / 100)
      .at(x, y + size * 0.06);
  return melt(
    ...balls('#E8CC9C', 1),
    ...balls('#FBEBCB', 0.86),
    ...puffs.filter(([, , size]) => size > 60).map(curl),
  ).ink('#9A7650');
}

/** The dust grows, covers the house, breaks up and thins. */
const clouds: readonly Art[] = [
  dust([-46, -20, 90], [44, -22, 96], [0, 10, 110]),
  dust([-104, -36, 110], [0, 62, 116], [104, -38, 116], [-54, 18, 130], [56, 22, 126], [0, -28, 150]),
  dust(
    [0, 84, 124],
    [-92, 48, 124],
    [94, 52, 120],
    [-136, -40, 110],
    [136, -44, 110],
    [0, 10, 150],
    [-58, -40, 130],
    [60, -42, 126],
  ),
  dust(
    [-146, -34, 84],
    [-100, -52, 60],
    [150, -30, 76],
    [108, -50, 64],
    [-112, 66, 78],
    [-70, 90, 56],
    [116, 74, 70],
    [78, 98, 46],
    [0, 112, 44],
    [-14, -54, 50],
    [20, -58, 40],
  ).fade(0.75),
];

const stick = group(stroke('M0 0V-78', 9, 'tan').ink(), oval(26, 26, 'amber').ink());
const knock = stroke('M-22 -14L-34 -22M0 -20V-34M22 -14L34 -22', 5, 'orange').plain();

/** The sticks over a drum's skin, the left one down and the right one raised. */
const sticks = group(knock.at(-36, 10), stick.turn(-42).at(-36, 12), stick.turn(34).at(34, 62));

const beaten = (those: Art): Art => {
  const barrel = drum(170);
  return group(barrel, those.at(...barrel.spot('skin')));
};

const mallet = (): Art =>
  melt(
    rect(18, 150, 'tan', 6).at(0, -40),
    rect(5, 140, darker('tan', 0.16)).at(5, -44),
    rect(112, 66, 'wood', 10).at(0, 46),
    rect(112, 16, lighter('wood', 0.2), 8).at(0, 68),
    ...[-44, 44].map((x) => rect(12, 66, 'gold', 3).at(x, 46)),
  );

export const pictures: Readonly<Record<string, Recipes>> = {
  upgradeHousePrefab: {
    smoke: Object.values(states(numbered('cloud', clouds))),
    drum: Object.values(states({ left: beaten(sticks), right: beaten(sticks.flip()) })),
    hammer: mallet().turn(-12),
  },
};
