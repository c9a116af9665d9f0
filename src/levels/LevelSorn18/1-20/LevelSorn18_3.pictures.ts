import { animal, bubble, draw, type Face, fill, markerRing, melt, oval, placeCard, ring, states } from '#draw';

const crocodile = (face: Face, open = false) => animal('crocodile', 170, { face, open });
/** Her handbag, from which a tail peeps out as long as somebody is in it. */
const bag = (taken: boolean) =>
  melt(
    ...(taken ? [fill('M30 -10C28 -62 50 -92 100 -96C88 -78 92 -52 72 -10Z', 'teal')] : []),
    ring(86, 110, 12, 'leaf').at(0, 52),
    fill('M-62 -34H62L74 52Q0 66 -74 52Z', 'green'),
    ...[-40, 0, 40].flatMap((x) => [oval(22, 12, 'teal').at(x, 10), oval(22, 12, 'teal').at(x * 0.8 + 10, -16)]),
    oval(20, 20, 'gold').at(0, 32),
  );

export const pictures = {
  beach: placeCard('beach', { ground: 0.6 }),
  ...states({
    crocodile: crocodile('smile'),
    crocodileCross: crocodile('angry', true),
    crocodileShy: crocodile('shy'),
  }),
  hippo: draw('🦛', 190),
  seal: draw('🦭', 170),
  ...states({ tortoise: animal('tortoise', 130), tortoiseHiding: animal('tortoise', 130, { pose: 'hide' }) }),
  ...states({
    bag: bag(true),
    bagOpen: bag(false),
  }),
  ex: animal('crocodile', 84, { face: 'shy', colour: 'teal' }),
  circle: markerRing(210),
  /** "I only came for my comb." */
  excuse: bubble('我…我来拿梳子', 'left'),
  no: bubble('不是他！', 'left'),
};
