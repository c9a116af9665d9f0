import {
  animal,
  bottle,
  bubble,
  draw,
  fill,
  frame,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  steam,
  stroke,
  word,
} from '#draw';

/** The wolf, with his belly 113 units below the middle of the picture. */
const wolf = (options: PersonOptions) => frame(440, 582, person('wolf', 520, options).pin('belly', [0, -113]).ink());

/** A flat pebble, with a margin for the finger. */
const pebble = (degrees: number) =>
  frame(
    78,
    78,
    melt(
      fill('M-20 -6Q-17 -19 -2 -20Q18 -19 20 -4Q22 17 4 18Q-22 20 -20 -6Z', '#BDB9C6'),
      stroke('M-11 -6Q-9 -12 -2 -12', 4, 'smoke'),
      stroke('M8 7h1M11 0h1', 3, 'stone'),
    )
      .turn(degrees)
      .ink(),
  );

export const pictures = {
  farm: placeCard('farm', { colouring: 'morning', ground: 0.6 }),
  wolf: wolf({ face: 'sad' }),
  wolfSick: wolf({ face: 'sick' }),
  wolfHungry: wolf({ face: 'cry' }),
  wolfKeen: wolf({ face: 'wow' }),
  wolfPosing: wolf({ face: 'smug', pose: 'hips' }),
  stone1: pebble(-4),
  stone2: pebble(5),
  stone3: pebble(-10),
  stone4: pebble(8),
  stone5: pebble(2),
  stone6: pebble(-7),
  pot: draw('🍲', 125),
  steam: steam(60),
  potion: group(
    bottle(170, { level: 0.8, liquid: 'purple' }),
    melt(rect(76, 40, 'lemon', 6), word('大力', 30)).at(0, -28),
  ),
  ...states({
    sheepLaughing: animal('sheep', 112, { face: 'happy', open: true }),
    sheepAmazed: animal('sheep', 112, { face: 'shock' }),
  }),
  sparkles: sparkles(80),
  /** "Three years out of date!" */
  stale: bubble('过期三年啦！', 'left'),
  /** "Nothing but vegetables." */
  greens: bubble('锅里只有菜……', 'left'),
  /** "Wow, as hard as stone!" */
  hard: bubble('哇，硬得\n像石头！', 'left'),
};
