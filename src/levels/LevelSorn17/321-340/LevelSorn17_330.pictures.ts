import {
  animal,
  bubble,
  bust,
  card,
  draw,
  fill,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  states,
  stroke,
  water,
} from '#draw';

const cat = (options: PersonOptions) => person('cat', 270, { hat: 'straw', ...options });
/** The foam round a thing that sticks out of the water. */
const foam = () => melt(...[-46, -16, 16, 46].map((x, i) => oval(48, i % 2 ? 26 : 32, 'white').at(x, -46)));
const melting = cat({ pose: 'lift', face: 'love' });

export const pictures = {
  sea: card(place('sea', 510, 820, { ground: 0.5 })),
  water: frame(502, 420, water(502, 420)).rounded(20).plain(),
  fish: animal('fish', 92, { face: 'happy' }),
  /** A wave that hides whatever swims behind its middle. */
  spray: group(
    melt(
      fill('M-140 70Q-126 -4 -70 -44Q-14 -86 50 -70Q112 -52 122 4Q126 34 140 44V70Q70 84 0 70Q-70 84 -140 70Z', 'blue'),
      fill(
        'M-140 70Q-126 -4 -70 -44Q-14 -86 50 -70Q104 -56 108 -14Q86 -40 56 -32Q30 -20 46 6Q64 40 140 44V70Q70 84 0 70Q-70 84 -140 70Z',
        'cyan',
      ),
    ).ink(),
    stroke('M-108 14Q-84 -24 -52 -42Q-4 -70 44 -56Q74 -48 90 -32', 14, 'white').plain(),
    stroke('M-84 40Q-54 28 -24 40M10 50Q40 38 70 50', 7, 'ice').plain(),
  ),
  ...states({
    /** An orange flipper, which sticks out of the foam like a fish's tail. */
    flipper: group(
      melt(
        fill('M-13 44C-14 12 -30 -8 -60 -46C-32 -46 -10 -38 0 -22C10 -38 32 -46 60 -46C30 -8 14 12 13 44Z', 'orange'),
        stroke('M-4 28Q-8 0 -32 -30M4 28Q8 0 32 -30', 5, 'amber'),
      ).ink(),
      foam(),
    ),
    /** Its owner comes up, and looks to where the fish is. */
    diver: group(
      bust('uncle', 112, { face: 'shock', look: 'left' }).crop(150, 150).endsAt('bottom').ink().at(0, 26),
      draw('🤿', 62).ink().at(0, 92),
      foam(),
    ),
  }),
  /** "That's my flipper!" */
  mine: bubble('那是我的脚蹼！', 'middle'),
  boat: group(
    fill('M-150 -40H150Q130 44 84 48H-84Q-130 44 -150 -40Z', 'wood').ink(),
    stroke('M-136 -8H136', 8, 'red').plain(),
  ),
  ...states({
    cat: cat({ pose: 'point', face: 'puzzled' }),
    catSpotting: cat({ pose: 'clasp', face: 'yum', look: 'down' }),
    catSoaked: cat({ pose: 'shrug', face: 'dizzy' }),
    catCheering: cat({ pose: 'cheer', face: 'yum' }),
    /** He holds the fish up like a newborn heir. */
    catMelting: group(
      melting.ink(),
      animal('fish', 118, { face: 'shy' })
        .ink()
        .at(0, melting.spot('top')[1] + 44),
    ),
  }),
  there: bubble('刚才还看见它！', 'left'),
  /** "There it is!" */
  seen: bubble('在那儿！', 'left'),
  splash: bubble('噗！全是水！', 'left'),
  /** "Up or down, it springs back!" */
  springy: bubble('上下都弹回来！', 'left'),
  caught: bubble('晚饭有着落啦！', 'left'),
  /** "So sweet… I'd better keep it!" */
  keep: bubble('太可爱了……\n还是养着吧！', 'left'),
};
