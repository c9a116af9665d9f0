import {
  animal,
  bottle,
  bubble,
  draw,
  fill,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  row,
  sign,
  states,
  stroke,
  table,
} from '#draw';

const hero = (options: PersonOptions) => person('heroine', 380, options);
const lives = (full: number) =>
  row(
    [0, 1, 2, 3].map((i) => (i < full ? draw('❤️', 44) : draw('❤️', 44).grey().fade(0.5))),
    6,
  );

/** A shiitake, which the rabbit takes for a parasol. `cap` is the path of its cap, y down. */
const shiitake = (cap: string) =>
  melt(
    rect(44, 190, 'paper', 20).at(0, -40),
    fill(cap, 'wood', 6),
    stroke('M-24 -98L24 -68M24 -98L-24 -68', 9, 'sand'),
  );
const mushroom = shiitake('M-105 -40Q-100 -130 0 -130Q100 -130 105 -40Q0 -14 -105 -40Z');
const mushroomBitten = shiitake(
  'M-48 -29Q-40 -52 -62 -56Q-60 -78 -84 -84Q-62 -130 0 -130Q100 -130 105 -40Q30 -20 -48 -29Z',
);

const nibbler = animal('rabbit', 135, { pose: 'sit', face: 'yum' });

export const pictures = {
  /** What looks like the potion that fills up lives. */
  potion: group(bottle(112, { level: 0.8, liquid: 'red' }).ink(), draw('❤️', 32).at(0, -18)),
  /** "That's chilli sauce!" */
  spicy: bubble('这是辣椒酱！', 'left'),
  /** "This one tastes better!" */
  tastier: bubble('这把更好吃！', 'top'),
  shop: placeCard('shop', { ground: 0.5, colouring: 'cream' }),
  stall: table(480, 110, 'tan'),
  vegetables_1: draw('🥦', 118),
  vegetables_2: draw('🥕', 112),
  vegetables_3: draw('🌽', 116),
  vegetables_4: draw('🍆', 110),
  crate: group(
    melt(rect(150, 96, 'tan', 6), rect(150, 6, 'wood').at(0, 16), rect(150, 6, 'wood').at(0, -16)).ink(),
    sign('今日特价').fit({ width: 116 }),
  ),
  ...states({
    mushroom: mushroom.scale(0.62),
    /** With a bite out of its cap. */
    mushroomBitten: mushroomBitten.scale(0.62),
  }),
  ...states({
    keeper: animal('rabbit', 135, { pose: 'sit', face: 'smug' }),
    keeperHot: animal('rabbit', 135, { pose: 'sit', face: 'hot' }),
    keeperNibbling: group(nibbler.ink(), draw('🥦', 34).at(-40, -42)),
  }),
  ...states({
    hero: hero({ face: 'sad', pose: 'carry' }),
    heroSick: hero({ face: 'sick', pose: 'coverMouth' }),
    /** She breathes fire. */
    heroOnFire: group(hero({ face: 'shock', pose: 'cheer' }).ink(), draw('🔥', 120).turn(100).at(88, 64)),
    heroFed: hero({ face: 'yum', pose: 'cheer' }),
  }),
  ...states({ livesLow: lives(1), livesFull: lives(4) }),
};
