import {
  bubble,
  card,
  draw,
  frame,
  group,
  melt,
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
const fullRabbit = (options: PersonOptions) => person('rabbit', 240, { face: 'yum', pose: 'carry', ...options });
/** A crumb of sponge cake with its layer of cream. */
const crumb = (x: number, y: number, angle: number) =>
  group(rect(32, 22, 'tan', 7), rect(32, 9, 'white', 4).at(0, 7))
    .ink()
    .turn(angle)
    .at(x, y);

export const pictures = {
  gallery: card(place('palace', 2556, 820, { ground: 0.42 })),
  ...states({
    boy1: prince({ pose: 'point', face: 'angry' }),
    princeAshamed: prince({ pose: 'coverEyes', face: 'shy' }),
  }),
  painting: portrait(360, 370, { content: group(rect(360, 370, 'dusk'), draw('🌙', 72).at(110, 115)) }),
  /** The proof, in the painting of last night: the prince eats the cake in his sleep. */
  boy2: person('prince', 266, {
    clothes: 'pyjamas',
    colour: 'sky',
    second: 'sky',
    face: 'sleep',
    pose: 'carry',
    hold: '🍰',
  }),
  ...states({
    rabbit: rabbit({ face: 'chew' }),
    rabbitInsulted: rabbit({ face: 'pout' }),
    /** With all the crumbs inside, and both hands on the round belly. */
    rabbitRound: group(
      fullRabbit({}).ink(),
      oval(112, 92, 'white').ink().at(0, -56),
      fullRabbit({ only: 'leftArm' }).ink(),
      fullRabbit({ only: 'rightArm' }).ink(),
    ),
  }),
  ...states({ girl: princess({ face: 'worry' }), princessProud: princess({ face: 'smug', pose: 'hips' }) }),
  /** "You ate my cake!" */
  bubble: bubble('我的蛋糕是你偷吃的！', 'right'),
  /** A moustache of cream. */
  cream: melt(oval(40, 24, 'white').at(-18, 0), oval(40, 24, 'white').at(18, 0), oval(20, 16, 'white').at(0, 8)).ink(),
  /** "Burp! Cream…" */
  burp: bubble('嗝～奶油味儿', 'middle'),
  /** "Detective work fills you up!" */
  eaten: bubble('破案真\n管饱！', 'middle'),
  /** The trail leads from the rabbit's feet out of view. */
  crumbs: group(...Array.from({ length: 12 }, (_, i) => crumb(55 * i - 300, i % 2 ? 9 : -9, 50 * i))),
  tears1: frame(230, 130, tears(150)),
  tears2: frame(230, 130, tears(190).at(0, -14)),
};
