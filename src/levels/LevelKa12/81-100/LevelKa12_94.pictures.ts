import {
  animal,
  basket,
  bubble,
  card,
  cardLayer,
  draw,
  type Face,
  frame,
  group,
  hearts,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
  water,
} from '#draw';

/** Both stand behind their rods, and hold them. */
const atRod = { reach: { left: [-66, 12] } } as const;
const grandma = (face: Face, options: PersonOptions = {}) => person('grandma', 330, { face, ...atRod, ...options });

export const pictures = {
  /** A jetty under a wide sky. */
  lake: card(
    frame(
      510,
      820,
      place('sea', 510, 820, { ground: 0.5 }),
      rect(510, 90, 'tan').at(0, -75),
      ...[-205, -103, 0, 103, 205].map((x) => rect(5, 90, 'wood').plain().at(x, -75)),
      ...[-190, 0, 190].map((x) => rect(26, 130, 'wood').at(x, -180)),
    ),
  ),
  water_1: cardLayer(water(510, 290, { colour: 'sea' }).at(0, -265)),
  /** The nearer water, in front of the fish. */
  water_2: cardLayer(water(510, 90, { colour: 'seaDeep' }).at(0, -365)),
  ...states({ girl_1: grandma('sad'), grandmaPouting: grandma('pout'), girl_2: grandma('happy', { pose: 'wave' }) }),
  ...states({
    boy: person('grandpa', 330, { face: 'smile', ...atRod }),
    boyRobbed: person('grandpa', 330, { face: 'shock', ...atRod }),
  }),
  boySmitten: person('grandpa', 330, { face: 'love', pose: 'jump' }),
  /** He puts an arm around her. */
  hug: group(person('grandpa', 330, { face: 'love', pose: 'hug' }).ink(), hearts(90).at(-70, 165)),
  /** A fishing rod with its float. */
  rod: group(stroke('M-52 -150V236', 3, 'smoke').plain(), stroke('M8 44Q-4 -70 -52 -150', 9, 'wood')),
  float: group(melt(oval(28, 38, 'red'), rect(28, 17, 'white').at(0, -9)), stroke('M0 -19V-30', 5, 'ink')).ink(),
  /** Hers is empty. */
  ...states({
    kep_1: basket(190).pad(10, 40),
    /** Grandpa sits in it, behind the fish. */
    kepCrowded: group(
      basket(190, { only: 'back' }).ink(),
      person('grandpa', 300, { only: 'head', face: 'love' }).centre().ink().at(0, 108),
      basket(190, { only: 'front' }).ink(),
    ),
  }),
  ...states({ kep_2: basket(110, { content: animal('fish', 60) }), kep_3: basket(110) }),
  ...states({
    fish: animal('fish', 100, { face: 'sly' }),
    /** It has taken the hook into its mouth, and spits it out again. */
    fishSpitting: group(
      animal('fish', 100, { face: 'whistle' }).ink(),
      draw('🪝', 46).at(-92, 22),
      draw('💦', 40).flip().at(-86, -22),
    ),
    fishCaught: animal('fish', 100, { face: 'shock' }),
  }),
  /** Grandpa's fish, which prefers Grandma's basket. */
  deserter: animal('fish', 84, { face: 'love', colour: 'yellow' }),
  /** The fish doesn't think of biting. */
  teasing: bubble('我才不上钩！', 'middle'),
  /** Grandpa keeps what he has caught. */
  ...states({
    mine: bubble('这条是我钓的！', 'middle'),
    robbed: bubble('哎，我的鱼！', 'middle'),
    hooked: bubble('我也上钩啦！', 'left'),
  }),
};
