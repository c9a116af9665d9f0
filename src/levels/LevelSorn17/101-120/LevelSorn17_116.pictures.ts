import {
  bubble,
  draw,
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
  umbrella,
  withFace,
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

export const pictures = {
  sky: placeCard('sky', 0.14),
  field: placeCard('meadow', 0.32),
  plane: group(smoke(90, { colour: 'grey' }).at(-80, 20), draw('✈️', 140).turn(70)),
  /** The hat, too small for the pilot, carries the whole plane. */
  planeSaved: group(
    stroke('M-70 -40L-22 60M70 -40L22 60M0 -50V50', 5, 'coal').plain(),
    draw('👒', 190).at(0, 84).ink(),
    withFace(draw('✈️', 190).turn(-45), 'happy', { width: 66 }).at(0, -84),
  ).scale(0.9),
  wind: speedLines(110, 200, { colour: 'white' }).turn(90),
  ...states({
    man1: pilot({ face: 'scared', pose: 'fall' }),
    pilotBaffled: pilot({ face: 'cry', pose: 'fall' }),
    man2: pilot({ face: 'whistle', reach: { right: [112, -4] } }).hovering(),
  }),
  hat: draw('👒', 130).turn(-16),
  luggage: pack.turn(10),
  socks: group(draw('🧦', 90).turn(-20).at(-10, 50), draw('🧦', 76).tint('green').turn(30).at(26, -40)),
  umbrella1: draw('🌂', 140),
  umbrella2: frame(340, 360, umbrella(260, 342, { colour: 'purple', second: 'lilac' }).flip().turn(2).at(34, 3)),
  /** "It's full of socks!" */
  onlySocks: bubble('包里怎么\n全是袜子！', 'right'),
  /** "Pretty, but much too small!" */
  tooSmall: bubble('好看，\n可是太小啦！', 'right'),
  /** The plane: "Wait for me!" */
  waitForMe: bubble('机长，等等我！', 'left'),
  /** "Only a cartoon dog can do this!" */
  cartoon: bubble('卡通狗专用\n别学我！', 'right'),
};
