/*
 * Draws a forest race for rabbit, tortoise and ant, with a judge, a panda as onlooker and a
 * three-lane track. Small makers fix the kind and size of a figure, so that its states differ in
 * pose and face alone and a change of state does not resize it. LevelKa9_87 refers to the results
 * by the keys of `pictures`.
 */
import {
  type AnimalOptions,
  animal,
  bubble,
  chequers,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  sign,
  states,
  stroke,
  zzz,
} from '#draw';

const rabbit = (options: AnimalOptions) => animal('rabbit', 200, options).flip();
const tortoise = (options: AnimalOptions) => animal('tortoise', 115, options).flip();
/**
 * `antChampion` repeats this colour by hand at size 74, so change both together, or the winner
 * looks like another ant.
 */
const ant = (face: Face) => animal('ant', 31, { face, pose: 'walk', colour: '#C98B66' }).flip();

/** Pebbles on the track, among which the ant is one more speck. */
const pebbles = [
  oval(26, 15, 'wood').plain().at(-170, -340),
  oval(16, 10, 'wood').plain().at(-140, -352),
  oval(24, 14, 'wood').plain().at(-10, -300),
  oval(20, 13, 'wood').plain().at(70, -380),
  oval(24, 14, 'wood').plain().at(100, -150),
  oval(20, 12, 'wood').plain().at(60, -40),
];

/**
 * The same leaf at the same size lies three times on the ground and once over the ant, so the one
 * that hides it does not stand out.
 */
const fallenLeaf = draw('🍂', 46);

const judge = (options: PersonOptions) => person('monkey', 170, { hat: 'cap', hold: '🏁', ...options });
/** He looks down through a magnifying glass, which makes his eye huge. */
const stooping = person('monkey', 170, { hat: 'cap', face: 'wow', look: 'down', pose: 'stand' });
/**
 * The order matters: the handle lies under the lens, and the eye on top of it. The lens sits on
 * the left eye of `stooping` itself, so a new pose or size carries it along.
 */
const peering = group(
  stooping.ink(),
  group(
    rect(14, 52, 'wood', 6).turn(-35).at(30, -50),
    oval(80, 80, 'ice'),
    ring(84, 84, 9, 'navy', 42),
    oval(50, 54, 'white'),
    oval(26, 30, 'ink').at(-2, -8),
  )
    .ink()
    .at(...stooping.spot('leftEye')),
);
const fan = (face: Face) => animal('panda', 125, { pose: 'sit', face });

/**
 * `at` counts y upwards, but path strings count it downwards. The cord of the sign therefore
 * starts at -330 in its path, which is 330 up, and sags to 300 in the middle, just above the
 * centre of the sign at 290.
 */
export const pictures = {
  bg: placeCard(
    'forest',
    { ground: 0.6, colouring: 'autumn' },
    rect(520, 470, 'sandDeep').plain().at(0, -175),
    ...[58, -98, -254].map((y) => rect(520, 6, 'white').plain().at(0, y)),
    ...pebbles,
    fallenLeaf.plain().at(-195, -130),
    fallenLeaf.plain().turn(70).at(-60, -345),
    fallenLeaf.plain().turn(160).at(70, -15),
    stroke('M-260 -330Q0 -270 260 -330', 4, 'bark').plain(),
    sign('森林运动会').at(0, 290),
  ),
  line: chequers(25.6, 2, 18),
  ...states({
    rabbit: rabbit({ pose: 'walk', face: 'smug' }),
    rabbitAsleep: rabbit({ pose: 'lie', face: 'sleep' }),
    rabbitShocked: rabbit({ face: 'shock' }),
  }),
  ...states({
    tortoise: tortoise({ pose: 'walk', face: 'strain' }),
    tortoiseTiming: group(tortoise({ face: 'bored' }).ink(), draw('⏰', 70).at(62, -20)),
    tortoiseSpent: tortoise({ pose: 'hide', face: 'dizzy' }),
    tortoiseShocked: tortoise({ face: 'shock' }),
  }),
  leaf: fallenLeaf.plain(),
  ant: ant('strain').ink('bark', 3).pad(30),
  /** The cup rides on its back. */
  antChampion: group(
    draw('🏆', 112).ink().at(-8, 76),
    animal('ant', 74, { face: 'strain', pose: 'walk', colour: '#C98B66' }).flip().ink(),
  ).pad(10),
  ...states({
    judge: judge({ face: 'calm', pose: 'wave' }),
    judgePeering: peering,
  }),
  ...states({ fan: fan('happy'), fanShocked: fan('shock') }),
  snore: zzz(70),
  boast: bubble('我上周就出发了！', 'right'),
};
