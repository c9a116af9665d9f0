import {
  bubble,
  type Colour,
  cloud,
  dizzyStars,
  draw,
  type Face,
  fill,
  group,
  inCar,
  melt,
  place,
  rect,
  spray,
  states,
  steps,
  stroke,
  sun,
  withFace,
} from '#draw';

/** A shallow puddle, which covers the road. */
const puddle = (colour: Colour) =>
  fill(
    'M-178 6C-182 -66 -96 -98 -30 -84C30 -108 150 -96 174 -30C196 40 150 112 62 118C10 146 -70 136 -100 110C-150 104 -176 60 -178 6Z',
    colour,
  );
const driver = (face: Face) => inCar('rabbit', 150, { paint: 'red', face }).ink();

/** A paper boat, which shows how small the water is. */
const paperBoat = group(fill('M-26 -4L0 -44L26 -4Z', 'lemon', 4), fill('M-58 -8L0 4L58 -8L34 28H-34Z', 'amber', 4));

export const pictures = {
  bg: group(
    place('snow', 852, 820, { ground: 0.5, colouring: 'morning' }),
    rect(852, 150, 'road').plain().at(0, -230),
    ...steps(-4, 5).map((i) =>
      rect(50, 8, 'white')
        .plain()
        .at(i * 96, -222),
    ),
  ),
  ...states({
    water: melt(
      puddle('sea'),
      stroke(
        'M-120 -20q12 10 24 0t24 0M20 -60q12 10 24 0t24 0M80 30q12 10 24 0t24 0M-90 70q12 10 24 0t24 0',
        6,
        'white',
      ),
    )
      .scale(1, 0.5)
      .ink('seaDeep', 4),
    ice: melt(puddle('ice'), stroke('M-130 30L-40 -60M-60 90L70 -50M60 80L130 0', 10, 'white'))
      .scale(1, 0.5)
      .ink('seaDeep', 4),
  }),
  ...states({
    boat: paperBoat,
    boatStuck: paperBoat.turn(-12),
  }),
  ...states({
    car: driver('worry'),
    carSoaked: group(driver('dizzy'), spray(130, 110).at(0, 50)),
    carThrilled: driver('happy'),
    carDizzy: group(driver('dizzy'), dizzyStars(90).at(0, 92)),
  }),
  ...states({ sun: sun(180, 'happy'), sunSmug: sun(180, 'smug'), sunAsleep: sun(180, 'sleep') }),
  /** "It's raining: even more water!" */
  raining: bubble('下起雨来，\n水更多啦！', 'left'),
  /** "Once more!" */
  onceMore: bubble('好玩！\n再滑一次！', 'right'),
  could: withFace(cloud(220, 'smoke'), 'sleep'),
  chill: rect(852, 820, 'navy').plain().fade(0.15),
  snowflakes: group(
    ...(
      [
        [-190, 90],
        [-80, -10],
        [40, 60],
        [130, -50],
        [200, 20],
        [-170, -90],
      ] as const
    ).map(([x, y]) => draw('❄️', 44).plain().at(x, y)),
  ),
};
