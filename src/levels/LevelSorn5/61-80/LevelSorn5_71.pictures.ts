import { bubble, draw, group, line, melt, oval, type PersonOptions, person, placeCard, rect, states } from '#draw';

const bear = (options: PersonOptions) => person('bear', 350, { clothes: 'pyjamas', ...options });
const cat = (options: PersonOptions) => person('cat', 350, { clothes: 'pyjamas', ...options });
const asShadow = (options: PersonOptions, who: typeof bear) => who(options).shape('ink').plain().fade(0.25);
const bearPose: PersonOptions = { pose: 'coverMouth', face: 'shy' };
const catPose: PersonOptions = { pose: 'fold', face: 'wink' };

export const pictures = {
  garden: placeCard('garden'),
  ...states({
    girl1: bear(bearPose),
    bearCaught: bear({ pose: 'shrug', face: 'shock' }),
    bearProud: bear({ pose: 'cheer', face: 'happy' }).flip(),
    shadow1: asShadow(bearPose, bear),
  }),
  ...states({
    girl2: cat(catPose),
    catCaught: cat({ pose: 'wave', face: 'shy' }).at(-26, 0),
    shadow2: asShadow(catPose, cat),
  }),
  line: group(
    line(
      [
        [-250, 10],
        [0, -6],
        [250, 10],
      ],
      6,
      'bark',
      { curve: true },
    ),
  ),
  curtain: group(
    rect(224, 500, 'cyan', 8),
    ...[-200, -170, 190].map((y) => rect(224, 14, 'white').at(0, y)),
    ...[-70, 70].map((x) => rect(16, 44, 'amber', 5).at(x, 244)),
  ),
  /** What makes the right towel the heavier one: it was still dripping. */
  puddle: group(melt(oval(220, 40, 'sea'), oval(130, 14, 'ice').at(-20, 4)), draw('💦', 80).at(66, 90)),
  verdict: bubble('我这条更轻！', 'left'),
};
