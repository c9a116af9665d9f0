import {
  type Art,
  bubble,
  draw,
  type Face,
  fill,
  group,
  hearts,
  mug,
  oval,
  type Pose,
  pair,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  steam,
  stroke,
} from '#draw';

const wolf = (face: Face, pose: Pose = 'fold') => person('wolf', 360, { face, pose });
const rabbit = (face: Face, pose: Pose = 'fold') => person('rabbit', 360, { face, pose });

/** The monkey holds its cheeks for joy. */
export const gladMonkey = person('monkey', 230, { pose: 'cheeks', face: 'happy' });

const cup = (steamOrIce: Art) => group(mug(105, { level: 0.8, liquid: 'amber', colour: 'teal' }), steamOrIce);
const coldMonkey = person('monkey', 230, {
  face: 'happy',
  clothes: 'coat',
  colour: 'sand',
  hold: cup(steam(44).at(-8, 78)).scale(0.6),
});
const wornScarf = group(
  rect(20, 46, 'crimson', 5).turn(-6).at(-18, -26).ink(),
  stroke('M-32 -4Q0 14 32 -4', 18, 'red').ink(),
);
const monkeyDressed = group(coldMonkey.ink(), wornScarf.at(...coldMonkey.spot('neck')));
const icicles = group(
  ...[-34, -12, 12, 32].map((x, i) => fill(`M-10 0H10L0 ${36 + 16 * (i % 2)}Z`, 'ice').at(x, 28)),
  sparkles(60, { colour: 'white' }).at(30, 66),
);

const flakes = [
  [-200, 40, 20],
  [-130, 110, 14],
  [-90, 20, 16],
  [-20, 90, 22],
  [40, 10, 14],
  [95, 120, 16],
  [150, 50, 22],
  [210, 100, 14],
  [-170, -60, 16],
  [0, -50, 18],
  [190, -50, 16],
] as const;

export const pictures = {
  snow: placeCard('snow', { ground: 0.5 }),
  snowfall: group(...flakes.map(([x, y, size]) => oval(size, size, 'white').at(x, y))).plain(),
  ...states({
    boy: wolf('freeze'),
    boySneezing: wolf('sneeze', 'stand'),
    hug: pair('wolf', 'rabbit', 360, { pose: 'hug' }),
  }),
  ...states({ girl: rabbit('freeze'), girlSneezing: rabbit('sneeze', 'stand') }),
  coat: draw('🧥', 130),
  scarf: draw('🧣', 125),
  ...states({
    /** A cup of hot tea, the only one. */
    match: cup(steam(44).at(-8, 78)),
    teaFrozen: cup(icicles),
  }),
  /** The wolf: "It only fits my tail!" */
  tooSmall: bubble('太小了，只够尾巴穿！', 'left'),
  /** The rabbit: "And who wraps up my ears?" */
  earsOut: bubble('那我的耳朵怎么办？', 'right'),
  heart: hearts(110),
  monkey: gladMonkey,
  /** The monkey: "You hug, I dress!" */
  thanks: bubble('你们抱，我来穿！', 'right'),
  /** The things that are left over find somebody who is cold too. */
  monkeyDressed,
};
