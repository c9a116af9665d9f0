import {
  type Art,
  bubble,
  draw,
  fill,
  frame,
  group,
  melt,
  net,
  numbered,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  row,
  states,
  stroke,
} from '#draw';

const ball = draw('🏀', 66);
const girl = (options: PersonOptions) => person('girl', 300, options);

const CRACKS = ['M-8 -30L4 -10L-10 6L6 28', 'M22 -30L34 -8L24 8L40 28', 'M-36 -30L-28 -6L-44 8L-34 28', 'M-58 0H56'];

const standOn = (pole: Art, cracks: number) =>
  frame(
    294,
    420,
    pole,
    group(
      fill('M-66 34L-46 -34H46L66 34Z', 'stone').ink(),
      ...CRACKS.slice(0, cracks).map((crack) => stroke(crack, 4, 'coal').plain()),
    ).at(0, -172),
  );

/** The stand. While it falls, its pole leans to the left and sinks into the foot. */
const stand = (angle: number, length: number, cracks = CRACKS.length) =>
  standOn(
    rect(20, length, 'silver', 8)
      .at(0, length / 2)
      .turn(-angle)
      .at(0, -170),
    cracks,
  );

/** The fallen stand. Its bent pole reaches the board above the ball in the net. */
const fallen = standOn(stroke('M0 160V118Q0 92 -26 92H-90', 20, 'silver').ink(), CRACKS.length);

const fans = (options: PersonOptions, gap = 14) =>
  row(
    [person('cat', 168, options), person('rabbit', 160, options), person('dog', 168, options)].map((fan) => fan.ink()),
    gap,
  );

export const pictures = {
  playground: placeCard('playground', { ground: 0.46 }),
  ...numbered('shelf', [stand(0, 330, 1), stand(30, 240), stand(60, 160), fallen]),
  standCracked: stand(4, 330, 2),
  standCrumbling: stand(9, 330, 3),
  standFailing: stand(15, 330, 4),
  board: melt(rect(180, 136, 'blue', 14), rect(158, 114, 'white', 8), ring(70, 56, 6, 'red', 4).at(0, -16)),
  basketball: ball,
  basket: group(net(96, 92), stroke('M-56 0H56', 11, 'orange').at(0, 48)),
  ...states({
    man1: girl({ pose: 'carry', hold: ball }),
    man2: girl({ pose: 'give', face: 'strain', hold: ball }),
    man3: girl({ pose: 'give', face: 'wow' }),
    girlGlum: girl({ pose: 'shrug', face: 'sad' }),
    girlCheering: girl({ pose: 'cheer', face: 'happy' }),
  }),
  /** "It's too high!" */
  complaint: bubble('篮筐太高啦！'),
  /** "It's wobbling! Again!" */
  goOn: bubble('晃了！再来！'),
  ...states({
    fans: fans({ pose: 'back' }),
    fansCheering: fans({ pose: 'cheer', face: 'happy', hold: draw('🏀', 52) }, -8),
  }),
};
