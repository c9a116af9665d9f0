import {
  animal,
  bubble,
  card,
  chequers,
  draw,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  oval,
  person,
  place,
  rect,
  sign,
  speedLines,
  states,
  stroke,
  tears,
  zzz,
} from '#draw';

const wheel = group(oval(24, 24, 'wood'), oval(8, 8, 'tan')).ink();

const sleeper = (face: Face) =>
  group(animal('snail', 120, { face, second: 'purple' }).flip(), wheel.at(-35, -62), wheel.at(35, -62));

const athlete = (face: Face) => {
  const snail = animal('snail', 165, { face, pose: 'walk', second: 'red' }).flip();
  return group(
    groundShadow(210).at(0, -80),
    speedLines(70, 70).at(-150, -25),
    snail,
    sign('飞毛腿').scale(0.62).at(-25, -12),
  );
};

const referee = (face: Face) =>
  group(
    groundShadow(130).at(0, -138),
    person('dog', 280, { face, pose: 'wave', hold: '🏁', clothes: 'jumper', colour: 'white' }),
  );

export const pictures = {
  bg: card(
    frame(
      510,
      820,
      place('raceTrack', 510, 820, { ground: 0.58 }),
      // A clay court without lanes covers the track, so that there is one finish line.
      rect(520, 476, '#F3C0A0').plain().at(0, -172),
      ...[-15, -205, -392].map((y) => rect(520, 6, 'white').plain().at(0, y)),
      chequers(21, 2, 18).plain().at(108, -204),
      fill('M-270 -35L-75 118Q-20 158 70 162H-270Z', 'tan').ink(),
      stroke('M-225 20V150M-170 62V150M-115 104V150', 6, 'wood').plain(),
    ),
  ),
  ...states({ referee: referee('bored'), refereeAmazed: referee('wow') }),
  ...states({ snail_1: sleeper('sleep'), sleeperAwake: group(sleeper('yawn'), draw('👑', 56).at(-20, 62)) }),
  snores: zzz(70),
  ...states({
    snail_2: athlete('strain'),
    athleteSpent: group(athlete('dizzy'), tears(130).at(55, 30)),
    athleteStunned: athlete('shock'),
  }),
  panting: bubble('再给我三个钟头！', 'right'),
  what: bubble('躺着也能赢？', 'right'),
};
