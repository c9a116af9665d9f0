import {
  bowl,
  bubble,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  pond,
  states,
  stroke,
  sun,
  sweat,
  withFace,
} from '#draw';

const traveller = (options: PersonOptions) =>
  person('neighbour', 390, { clothes: 'shorts', colour: 'orange', ...options });

const cactus = (face: Face) =>
  withFace(
    group(
      stroke('M0 100V-90', 84, 'green'),
      stroke('M-30 40H-52Q-68 40 -68 20V-30M30 10H52Q68 10 68 -10V-55', 36, 'green'),
      stroke('M-18 20V110M18 20V110', 4, 'teal'),
      draw('🌸', 46).at(14, 130),
    ),
    face,
    { at: [0, 55], width: 78 },
  );

export const pictures = {
  desert: placeCard('desert', { ground: 0.55 }),
  sun: sun(150, 'smug'),
  mirage: group(draw('🌴', 130).at(60, 62), pond(240, 70)).ink().fade(0.8).plain(),
  ...states({ cactus: cactus('smug'), cactusCross: cactus('angry') }),
  ...states({
    boy1: traveller({ pose: 'stand', face: 'hot' }),
    boy2: traveller({ pose: 'cheer', face: 'happy' }),
  }),
  drops: group(sweat(30).at(-84, -12), sweat(24).at(0, 4), sweat(34).at(86, 0)),
  shower: group(
    stroke('M-14 -130Q30 -110 30 160', 12, 'cyan', { dash: [16, 24] }),
    stroke('M-20 -110Q8 -80 8 160', 9, 'blue', { dash: [10, 30] }),
  ).plain(),
  ...states({ bowl1: bowl(132, 87), bowl2: bowl(132, 87, { liquid: 'cyan' }) }),
  /** "I have none to drink myself!" */
  dryToo: bubble('我自己都没水！', 'right'),
  /** "Don't wipe it, one tap will do!" */
  dontWipe: bubble('别擦掉，点一下就行！', 'left'),
  /** "Only a bit salty." */
  salty: bubble('就是有点咸！', 'left'),
};
