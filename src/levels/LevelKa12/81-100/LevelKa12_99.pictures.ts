import {
  bubble,
  type Colour,
  cloud,
  draw,
  type Face,
  glow,
  group,
  musicNotes,
  oval,
  person,
  placeCard,
  rect,
  row,
  states,
  stroke,
  sun,
  withFace,
  word,
} from '#draw';

/** Its middle is that of the robot. */
const robotHead = (charged: boolean) =>
  group(
    rect(8, 30, 'stone').at(0, 122),
    oval(24, 24, charged ? 'red' : 'grey').at(0, 142),
    rect(150, 104, 'silver', 26).at(0, 66),
    ...[-34, 34].map((x) => (charged ? oval(30, 34, 'lime') : rect(34, 7, 'stone', 3)).at(x, 74)),
    stroke(charged ? 'M-22 -34Q0 -16 22 -34' : 'M-18 -32H18', 6, 'ink').plain(),
  );

/** A robot with a power button on its chest. */
function robot(colour: Colour, { charged = false, dancing = false } = {}) {
  const arm = (side: 1 | -1) =>
    rect(26, 92, colour, 12)
      .at(0, dancing ? 40 : -40)
      .turn(side * (dancing ? 32 : -14))
      .at(side * 74, -6);
  return group(
    arm(1),
    arm(-1),
    ...[-30, 30].map((x) => rect(34, 50, 'stone', 8).at(x, -116)),
    rect(130, 120, colour, 22).at(0, -36),
    group(
      oval(64, 64, 'white'),
      stroke('M-11 -11A16 16 0 1 0 11 -11M0 -20V-3', 7, charged ? 'red' : 'stone').plain(),
    ).at(0, -34),
    robotHead(charged),
  );
}

const robotic = person('girl', 210, { reach: { left: [-80, 60], right: [80, -30] } });

/** A lamp in the shape of a cloud, on its cord. */
const lamp = (face: Face, colour: Colour) =>
  group(rect(8, 60, 'coal').at(0, 62), withFace(cloud(190, colour), face, { width: 84 }).ink());

export const pictures = {
  /** A playroom with a rail, on which two lamps slide. */
  playroom: placeCard('room', { ground: 0.5, colouring: 'lilac' }, rect(470, 14, 'gold', 7).ink().at(0, 385)),
  ...states({
    boy_1: robot('blue'),
    boy_2: robot('amber'),
    boy_3: robot('rose', { charged: true }),
    robotDancing: robot('rose', { charged: true, dancing: true }),
  }),
  ...states({ cloud_1: lamp('sleep', 'ice'), cloud_2: lamp('happy', 'lemon') }),
  /** The light that falls on a robot. */
  lightning: glow(250),
  sun: sun(120, 'happy'),
  ...states({
    girl: person('girl', 210, { face: 'smile', pose: 'hips' }),
    girlDancing: person('girl', 210, { face: 'happy', pose: 'dance' }),
    girlRobotic: group(
      robotic.ink(),
      robotHead(true)
        .scale(0.85)
        .at(robotic.spot('eyes')[0], robotic.spot('eyes')[1] - 60),
    ),
  }),
  /** "Both together: dance!" */
  dialogue: bubble(row([word('一起跳舞吧！', 30), musicNotes(50)], 8), 'middle'),
  sweet: draw('🍭', 100),
  /** "Robots don't eat sweets." */
  noSweets: bubble('机器人不吃糖。', 'middle'),
  noPower: bubble('电池空空的……', 'middle'),
  /** "One cloud has too little power." */
  weak: bubble('一朵云，电不够……', 'middle'),
  /** "Fully charged!" */
  full: bubble('电充满啦！', 'middle'),
  /** "Wait for me!" */
  waitForMe: bubble('等等我，一起开！', 'middle'),
};
