import {
  animal,
  basket,
  bubble,
  card,
  cardLayer,
  type Face,
  frame,
  group,
  hearts,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
  water,
} from '#draw';

const grandma = (face: Face, options: PersonOptions = {}) => person('grandma', 330, { face, ...options });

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
  ...states({ girl_1: grandma('sad'), girl_2: grandma('happy', { pose: 'cheer' }) }),
  boy: person('grandpa', 330, { face: 'smile', pose: 'back' }),
  /** He puts an arm around her. */
  hug: group(person('grandpa', 330, { face: 'love', pose: 'hug' }).ink(), hearts(90).at(-70, 165)),
  /** A fishing rod with its float. */
  rod: group(
    stroke('M0 60Q30 -60 90 -130', 9, 'wood'),
    stroke('M90 -130V150', 3, 'smoke').plain(),
    oval(26, 34, 'red').at(90, -160),
  ),
  /** Hers is empty. */
  kep_1: basket(190).pad(10, 40),
  kep_2: basket(110, { content: animal('fish', 60) }),
  fish: animal('fish', 100, { face: 'sly' }),
  /** The fish doesn't think of biting. */
  teasing: bubble('我才不上钩！', 'middle'),
  /** Grandpa keeps what he has caught. */
  mine: bubble('这条是我钓的！', 'middle'),
};
