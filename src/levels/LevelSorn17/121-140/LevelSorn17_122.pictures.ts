import {
  bowl,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  pond,
  rect,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

const traveller = (options: PersonOptions) => person('boss', 390, options);

/** Half a watermelon, hollow side down: the coolest sun hat there is. */
const melon = melt(
  fill('M-88 0Q-84 -98 0 -98T88 0Z', 'green', 6),
  stroke('M-58 -8Q-62 -58 -26 -88M-22 -6Q-26 -56 -6 -94M22 -6Q26 -56 6 -94M58 -8Q62 -58 26 -88', 9, 'leaf'),
  rect(178, 12, 'white', 6).at(0, -4),
  rect(170, 12, 'rose', 6).at(0, -13),
);
/** The same half, hollow side up, with a spoon in it. */
const treat = group(
  stroke('M20 -20L52 -84', 9, 'silver').ink(),
  melt(fill('M-66 0Q-62 66 0 66T66 0Z', 'green', 6), oval(132, 34, 'white'), oval(116, 26, 'rose')).ink(),
  ...[-30, -6, 24].map((x, i) =>
    oval(7, 10, 'ink')
      .plain()
      .at(x, i === 1 ? -5 : 3),
  ),
);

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
  ...states({ sun: sun(150, 'smug'), sunEager: sun(150, 'sly') }),
  mirage: group(draw('🌴', 130).at(60, 62), pond(240, 70)).ink().fade(0.8).plain(),
  ...states({ cactus: cactus('smug'), cactusCross: cactus('angry') }),
  ...states({
    boy1: traveller({ pose: 'fold', face: 'hot' }),
    boyWeeping: traveller({ pose: 'fold', face: 'cry' }),
    boy2: group(traveller({ pose: 'bow', face: 'yum' }), treat.at(0, -62)),
    /** Only the rind is left. */
    boy3: group(
      traveller({ pose: 'bow', face: 'shock' }),
      melt(fill('M-66 0Q-62 66 0 66T66 0Z', 'green', 6), oval(132, 34, 'white'))
        .ink()
        .at(0, -62),
    ),
  }),
  melon,
  ...states({ bowl1: bowl(132, 87), bowl2: bowl(132, 87, { liquid: 'rose' }) }),
  /** "I have none to drink myself!" */
  dryToo: bubble('我自己都没水！', 'right'),
  /** "That's only written water!" */
  onPaper: bubble('那是写着的水！', 'left'),
  /** "Not so fast! You knock on a melon first!" */
  knock: bubble('别急！挑瓜得先敲！', 'left'),
  /** The sun: "Finished your hat?" */
  eatenUp: bubble('帽子吃完啦？', 'topRight'),
  /** "I was wearing it all the time!" */
  sweet: bubble('原来一直戴在头上！', 'left'),
};
