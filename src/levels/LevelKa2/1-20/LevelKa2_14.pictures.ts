import {
  animal,
  bubble,
  bucket,
  bush,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  withFace,
} from '#draw';

/** The snowman's head with a carrot for a nose and a bucket for a hat. */
const head = (mood: Face, width = 350, colour: Colour = 'white') =>
  group(
    melt(
      withFace(oval(width, 660 - width, colour), mood, { width: 230, at: [0, -30] }),
      // He has no colour of his own.
      ...[-1, 1].map((side) => oval(64, 40, colour).at(88 * side, -50)),
    ),
    fill('M-14 -16Q48 -16 72 6Q40 20 -14 18Q-24 0 -14 -16Z', 'orange').scale(0.82).at(2, -38),
    bucket(150, { colour: 'blue' }).turn(180).at(10, 190),
  );

export const pictures = {
  snow: placeCard('snow', { ground: 0.4 }),
  body: group(
    oval(360, 230, 'white'),
    ...[20, -40].map((y) => oval(24, 24, 'coal').at(0, y)),
    melt(rect(250, 42, 'green', 20).at(0, 92), rect(44, 110, 'green', 14).turn(12).at(90, 42)),
  ),
  ...states({
    face_1: head('calm'),
    // Pinched: narrower and wider in turn.
    face_2: head('shock', 310),
    face_3: head('strain', 370),
    face_4: head('dizzy', 330),
    face_5: head('pout', 350),
    face_9: head('happy'),
    /** He has eaten the chilli. */
    peppered: head('hot', 350, 'red'),
  }),
  ...states({
    bird: animal('sparrow', 80, { face: 'calm' }),
    birdPecking: animal('sparrow', 80, { face: 'yum', pose: 'fly' }),
  }),
  // Further moods of the snowman, which the level doesn't show.
  face_6: head('sad').scale(0.5),
  face_7: head('angry').scale(0.5),
  face_8: head('sleep').scale(0.5),
  face_red: melt(oval(74, 74, 'red'), oval(20, 14, 'pink').turn(-30).at(-15, 18)),
  chilli: draw('🌶️', 120),
  /** "Help, I'm melting!" */
  tooHot: bubble('辣！辣！我要化了！', 'middle'),
  /** The bush: "Mine are redder!" */
  redder: bubble('我的脸更红！', 'left'),
  /** The bush whose cheeks the berries are. */
  ...states({
    twig: withFace(bush(220), 'smug', { width: 80, at: [0, -6] }),
    twigBereft: withFace(bush(220), 'shock', { width: 80, at: [0, -6] }),
    twigPeppered: withFace(bush(220, { leaves: 'red' }), 'hot', { width: 100, at: [0, -6] }),
  }),
};
