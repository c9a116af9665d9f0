import {
  bubble,
  draw,
  fill,
  frame,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  smoke,
  speedLines,
  states,
  stroke,
} from '#draw';

const pilot = (options: PersonOptions) => person('dog', 290, { clothes: 'uniform', colour: 'navy', ...options });

// It looks just like a parachute's pack.
const pack = group(
  stroke('M-44 -50Q-84 0 -48 56M44 -50Q84 0 48 56', 11, 'bark'),
  rect(112, 146, 'orange', 30),
  rect(112, 56, 'red', 26).at(0, 45),
  rect(70, 44, 'amber', 10).at(0, -34),
  stroke('M0 -22V-4', 10, 'white'),
);

const canopy = group(
  fill('M-130 0Q-120 -100 0 -104Q120 -100 130 0Q98 -24 66 0Q33 -24 0 0Q-33 -24 -66 0Q-98 -24 -130 0Z', 'purple'),
  fill('M-66 0Q-60 -84 0 -104Q60 -84 66 0Q33 -24 0 0Q-33 -24 -66 0Z', 'lilac'),
);

export const pictures = {
  sky: placeCard('sky', 0.14),
  plane: group(smoke(90, { colour: 'grey' }).at(-80, 20), draw('✈️', 140).turn(70)),
  wind: speedLines(110, 200, { colour: 'white' }).turn(90),
  ...states({
    man1: pilot({ face: 'scared', pose: 'fall' }),
    pilotBaffled: pilot({ face: 'cry', pose: 'fall' }),
    man2: pilot({ face: 'whistle', reach: { right: [112, -4] } }),
  }),
  hat: draw('👒', 130).turn(-16),
  luggage: pack.turn(10),
  socks: group(draw('🧦', 90).turn(-20).at(-10, 50), draw('🧦', 76).tint('green').turn(30).at(26, -40)),
  umbrella1: draw('🌂', 140),
  umbrella2: frame(340, 360, group(stroke('M44 -176L26 140Q22 164 4 156', 8, 'bark'), canopy.turn(4).at(40, 64))),
  /** "It's full of socks!" */
  onlySocks: bubble('包里怎么\n全是袜子！', 'right'),
  /** "Pretty, but much too small!" */
  tooSmall: bubble('好看，\n可是太小啦！', 'right'),
  /** "Only a cartoon dog can do this!" */
  cartoon: bubble('卡通狗专用\n别学我！', 'right'),
};
