/*
 * Draws the art for a picture riddle: a forest in two seasons, a learned leaf with its thought, a
 * bear in nightclothes and their speech bubbles. Small builders take a face or options, so that
 * the states of one character differ only in those.
 */
import {
  bubble,
  card,
  cloud,
  draw,
  type Face,
  group,
  nightcap,
  oval,
  type PersonOptions,
  person,
  place,
  sign,
  states,
  tree,
  wearing,
  withFace,
  zzz,
} from '#draw';

const leaf = (face: Face) =>
  group(
    withFace(draw('🍁', 290).shape('orange').ink(), face, { width: 112, at: [0, -5] }),
    draw('🎓', 104).turn(-12).at(-4, 164),
  );
/**
 * The two ovals grow from the lower left towards the cloud, which makes them a trail back to the
 * thinker. In the list of small leaves, x serves twice, as position and as angle: [30, 34] is also
 * turned by 30.
 */
const thought = group(
  oval(24, 24, 'white').at(-92, -110).ink(),
  oval(40, 36, 'white').at(-62, -80).ink(),
  cloud(240).ink(),
  tree(118, { leaves: 'orange' }).at(-40, 2),
  ...[
    [30, 34],
    [70, 0],
    [28, -34],
  ].map(([x, y]) => draw('🍁', 36).shape('orange').turn(x!).at(x!, y!)),
  draw('💡', 80).turn(15).at(88, 62),
);

/** A bear that is ready for its winter sleep, though it is summer still. */
const bear = (options: PersonOptions) =>
  wearing(nightcap('blue'))(person('bear', 200, { clothes: 'pyjamas', colour: 'cyan', second: 'cyan', ...options }));

/**
 * The scene looks these pictures up by key, so a renamed key must be changed there too.
 */
export const pictures = {
  summer: card(place('forest', 510, 590, 0.25)),
  autumn: card(place('forest', 510, 590, { ground: 0.25, colouring: 'autumn' })),
  ...states({ icon: leaf('smug'), leafDizzy: leaf('dizzy'), leafGlad: leaf('happy'), leafTaken: leaf('shock') }),
  thought,
  smallLeaf: draw('🍁', 74).shape('amber').ink(),
  /** "Blankets are here!" */
  tuckedIn: bubble('被子送到！', 'middle'),
  /** "I'm no blanket!" */
  noBlanket: bubble('我不是被子！', 'right'),
  /** "There is just one of me!" */
  onlyOne: bubble('我就一片哦！', 'middle'),
  ...states({
    bear: bear({ face: 'yawn', pose: 'stand' }),
    bearGrumpy: bear({ face: 'pout', pose: 'hips' }),
    bearAsleep: bear({ face: 'sleep', pose: 'lie' }),
  }),
  snore: zzz(80),
  idiom: sign('一叶知秋'),
};
