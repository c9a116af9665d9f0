import {
  type Art,
  bubble,
  type Colour,
  draw,
  type Face,
  group,
  oval,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

/** A shape on two short legs. `arms` is the SVG path of its arms, which come out from behind it. */
const alive = (shape: Art, colour: Colour, face: Face, feet: number, arms: string, at?: [number, number]) =>
  withFace(
    group(
      stroke(arms, 18, colour),
      stroke(`M-40 ${feet - 30}V${feet}H-54M40 ${feet - 30}V${feet}H54`, 16, colour),
      shape,
    ).ink(),
    face,
    { at: at ?? [0, 0] },
  );

const SMALL = 0.72;
const disc = (face: Face, arms: string) => alive(oval(210, 210, 'blue'), 'blue', face, 122, arms).scale(SMALL);
const triangle = (face: Face, arms: string) =>
  alive(
    poly(
      [
        [-110, -100],
        [110, -100],
        [0, 110],
      ],
      'green',
      14,
    ),
    'green',
    face,
    122,
    arms,
    [0, -40],
  ).scale(SMALL);
/** A square with a bow on its upper right corner, or without both. */
const impostor = (face: Face, arms: string, exposed: boolean) =>
  group(
    alive(
      exposed
        ? poly(
            [
              [-100, 100],
              [30, 100],
              [100, 30],
              [100, -100],
              [-100, -100],
            ],
            'pink',
            10,
          )
        : rect(200, 200, 'pink', 10),
      'pink',
      face,
      122,
      arms,
    ).ink(),
    exposed ? draw('🎀', 104).at(-72, 112) : draw('🎀', 104).at(76, 84),
  ).scale(SMALL);
const square = (width: number, face: Face, arms: string) =>
  alive(rect(width, 270, 'amber', 12), 'amber', face, 152, arms);

export const pictures = {
  playground: placeCard('playground', { ground: 0.6 }),
  ...states({
    graphics_1: disc('smile', 'M-84 40L-104 74M84 40L104 74'),
    discGiggling: disc('happy', 'M-80 -40L-104 -104M80 -40L104 -104'),
    /** An ellipse, once it lets go of its breath. */
    discRelaxed: alive(oval(350, 190, 'blue'), 'blue', 'shy', 122, 'M-120 -40L-160 -100M120 -40L160 -100').scale(SMALL),
  }),
  ...states({
    graphics_2: triangle('smile', 'M-45 -6L-100 10M45 -6L100 10'),
    triangleGiggling: triangle('happy', 'M-40 -10L-92 -70M40 -10L92 -70'),
  }),
  ...states({
    /** The square makes itself slim, and whistles as if nothing were the matter. */
    graphics_3: square(205, 'whistle', 'M-96 -20L-126 20L-96 56M96 -20L126 20L96 56'),
    /** It can hardly hold its breath any longer. Pulled wide at one side, it is still narrower than a square. */
    squareGasping: square(210, 'strain', 'M-96 0L-132 40M96 0L132 40'),
    /** A tickled belly slips out a little. */
    squareTickled: square(240, 'happy', 'M-112 -10L-150 -60M112 -10L150 -60'),
    /** At last it can let go, and throws up its arms. */
    squareFound: square(270, 'happy', 'M-125 -40L-180 -120M125 -40L180 -120'),
  }),
  ...states({
    impostor: impostor('smug', 'M-94 0L-120 40M94 0L120 40', false),
    impostorExposed: impostor('shy', 'M-94 0L-124 30M94 0L122 -50', true),
  }),
  /** "A corner is missing: I'm a pentagon!" */
  fiveCorners: bubble('我缺个角，是五边形！', 'middle'),
  /** "I'm an oblong, I am!" */
  oblong: bubble('我……我是长方形！', 'middle'),
  /** "I've been holding it in too!" */
  meToo: bubble('其实我\n也在憋气！', 'middle'),
  /** "Nobody behind me!" */
  notHere: bubble('我背后没人呀！', 'middle'),
};
