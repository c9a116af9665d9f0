import {
  bubble,
  type Colour,
  calendar,
  confetti,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  ring,
  states,
  stroke,
  sun,
  withFace,
  word,
} from '#draw';

const globe = (face: Face) =>
  withFace(
    melt(
      oval(124, 124, 'cyan'),
      fill(
        'M-50 -36A62 62 0 0 1 8 -61Q14 -42 -10 -38Q-26 -22 -50 -36ZM61 -8A62 62 0 0 1 30 54Q18 38 42 28Q42 2 61 -8ZM-56 26Q-34 26 -22 58A62 62 0 0 1 -56 26Z',
        'green',
      ),
    ),
    face,
    { width: 78 },
  );
const partyHat = melt(
  fill('M-24 0L0 -54L24 0Z', 'rose', 4),
  stroke('M-14 -16L10 -24', 6, 'lemon'),
  oval(16, 16, 'lemon').at(0, 58),
);

/** Turns a drawing from the foot of the orbit, against the clock, to its place on it. */
const season = (name: string, colour: Colour, degrees: number) =>
  melt(oval(54, 54, colour), word(name, 32))
    .turn(degrees)
    .at(0, -185)
    .turn(-degrees);

/** Instant noodles that have had a year to swell. */
const noodles = group(
  melt(
    oval(150, 76, 'yellow').at(0, 26),
    oval(80, 60, 'yellow').at(-56, 0),
    oval(80, 70, 'yellow').at(56, -6),
    stroke(
      'M-58 -20Q-30 -52 0 -30T58 -18M-70 4Q-40 -22 -8 -4T66 6M-84 -4Q-92 30 -70 40M84 0Q96 34 74 46M-30 -50Q0 -66 34 -46',
      7,
      'amber',
    ),
  ).ink(),
  fill('M-66 6H66L46 84H-46Z', 'red', 6).ink(),
  word('泡面', 38, { colour: 'white' }).at(0, -46),
);
const cup = group(fill('M-34 -26H34L24 30H-24Z', 'red', 4).ink(), word('面', 28, { colour: 'white' }));

export const pictures = {
  space: placeCard('space', { colouring: 'blue' }),
  circle: group(
    ring(374, 374, 4, 'sky').plain().fade(0.7),
    season('春', 'meadow', 45),
    season('夏', 'pink', 135),
    season('秋', 'amber', 225),
    season('冬', 'ice', 315),
  ).crop(420, 420),
  ...states({ sun: sun(190, 'calm'), sunGiggling: sun(190, 'happy') }),
  ...states({
    earth: globe('sleep'),
    earthRunning: globe('wow'),
    earthOlder: group(globe('happy').ink(), partyHat.turn(20).at(20, 52)),
  }),
  /** With a corner that curls, as if to be leafed over. */
  calendar: group(calendar(190, 172).ink(), fill('M95 30V86H38Q66 74 64 50Q80 52 95 30Z', 'smoke').ink()),
  ...states({
    astronaut: person('astronaut', 250, { pose: 'give', face: 'bored', hold: cup }).turn(10),
    astronautFed: group(person('astronaut', 250, { pose: 'wide', face: 'yum' }).turn(10).ink(), noodles.at(6, -62)),
    astronautShocked: person('astronaut', 250, { pose: 'coverEars', face: 'shock' }).turn(10),
    astronautCheering: person('astronaut', 250, { pose: 'lift', face: 'happy' }).turn(10),
  }),
  confetti: confetti(480, 420),
  /** "Tearing off the pages is cheating." */
  paper: bubble('撕日历可不算数', 'right'),
  /** "The sun never runs." */
  centre: bubble('太阳从来不跑腿', 'right'),
  /** "Wrong way, that's last year!" */
  backwards: bubble('反啦，这是去年！', 'topRight'),
  /** "Nearly there, don't let go!" */
  goOn: bubble('快到了，别松手！', 'topRight'),
  /** "Happy New Year!" */
  newYear: bubble('新年快乐！', 'topRight'),
  /** "My noodles only need three minutes." */
  threeMinutes: bubble('面泡三分钟就好', 'topRight'),
  /** "Soaked for a year, enough for a year!" */
  plenty: bubble('泡了一年，\n够吃一年！', 'topRight'),
};
