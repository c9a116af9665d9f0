import {
  animal,
  bubble,
  type Face,
  flame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  steps,
  sun,
  withFace,
  word,
} from '#draw';

const monkey = (options: PersonOptions) =>
  person('monkey', 300, { clothes: 'shorts', colour: 'yellow', second: 'teal', ...options });

/** A thermometer whose column stands at a share of its height. */
const thermometer = (level: number) =>
  group(
    melt(rect(72, 300, 'white', 36).at(0, 30), oval(104, 104, 'white').at(0, -130)).ink(),
    rect(24, 40 + 230 * level, 'red', 12)
      .at(0, -110 + 115 * level)
      .plain(),
    oval(74, 74, 'red').at(0, -130).plain(),
    ...steps(-60, 140, 40).map((y) => rect(14, 5, 'ink').at(24, y).plain()),
  );
const fire = (face: Face) => withFace(flame(150), face, { at: [0, -36], width: 80 });

export const pictures = {
  snow: placeCard('snow'),
  ...states({ thermometer: thermometer(0.08), thermometerHigh: thermometer(0.9) }),
  ...states({ sun: sun(150, 'calm'), sunCold: sun(150, 'freeze'), sunGlad: sun(150, 'happy') }),
  ...states({ fire: fire('smile'), fireCold: fire('freeze') }),
  ...states({
    man: monkey({ face: 'freeze', pose: 'fold' }),
    manSneezing: monkey({ face: 'sneeze', pose: 'fold', tilt: 10 }),
    manWarm: monkey({ face: 'happy', pose: 'hips', holdLeft: '🍦', reach: { left: [-95, 20] } }),
  }),
  /** The sun: "I'm cold too!" */
  coldToo: bubble('我自己也冷！', 'middle'),
  /** The fire: "I'm nearly going out!" */
  goingOut: bubble('我都快冻灭了！', 'middle'),
  /** "The thermometer went up, the temperature didn't!" */
  onlyThermometer: bubble('温度计高了，温度没高！', 'left'),
  /** "Now it has sunk, and it's colder still!" */
  lowered: bubble('温度往下掉，更冷啦！', 'left'),
  penguin: animal('penguin', 120, { face: 'hot' }),
  /** "Too hot! Lower it, quick!" */
  tooHot: bubble('太热了，快降低！', 'right'),
  title: word('太冷了，把温度升高', 44),
  rect: rect(100, 60, 'lemon', 12),
};
