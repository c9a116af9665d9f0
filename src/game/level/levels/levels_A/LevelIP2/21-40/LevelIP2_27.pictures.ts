import {
  bubble,
  draw,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  portrait,
  rect,
  states,
  tears,
} from '#draw';

const prince = (options: PersonOptions) => person('prince', 380, options);
const princess = (options: PersonOptions) => person('princess', 350, options);
const rabbit = (options: PersonOptions) => person('rabbit', 240, { hold: '🥕', ...options });
const crumb = (x: number, y: number) => oval(20, 14, 'amber').ink().at(x, y);

export const pictures = {
  gallery: place('palace', 2556, 820, { ground: 0.42 }),
  ...states({
    boy1: prince({ pose: 'point', face: 'angry' }),
    princeAshamed: prince({ pose: 'shrug', face: 'shy' }),
  }),
  painting: portrait(300, 370, { content: group(rect(300, 370, 'dusk'), draw('🌙', 64).at(95, 130)) }),
  /** The proof, in the painting of last night: the prince eats the cake in his sleep. */
  boy2: person('prince', 300, {
    clothes: 'pyjamas',
    colour: 'sky',
    second: 'sky',
    face: 'sleep',
    pose: 'carry',
    hold: '🍰',
  }),
  ...states({ rabbit: rabbit({ face: 'chew' }), rabbitInsulted: rabbit({ face: 'pout' }) }),
  ...states({ girl: princess({ face: 'worry' }), princessProud: princess({ face: 'smug', pose: 'hips' }) }),
  /** "You ate my cake!" */
  bubble: bubble('我的蛋糕是你偷吃的！', 'right'),
  crumbs: group(crumb(-90, 6), crumb(-48, -8), crumb(0, 5), crumb(52, -6), crumb(90, 8)),
  tears1: frame(230, 130, tears(150)),
  tears2: frame(230, 130, tears(190).at(0, -14)),
};
