import { type Art, animal, bubble, draw, egg, group, nest, type PersonOptions, person, place, states } from '#draw';

const princess = (options: PersonOptions) =>
  person('princess', 370, { clothes: 'coat', colour: 'teal', second: 'white', hairColour: 'hair', ...options });
const inNest = (thing: Art, y: number) => nest(280, 112, { content: thing.at(0, y) });

export const pictures = {
  bg1: place('snow', 852, 820, { ground: 0.5 }),
  bg2: group(draw('🌲', 230).at(-60, 0), draw('🌲', 190).at(60, -20)),
  ...states({
    egg1: inNest(egg(150, { colour: 'ice' }), 62),
    egg2: inNest(animal('penguin', 190, { face: 'happy', pose: 'fly' }), 82),
  }),
  ...states({
    girl1: princess({ face: 'sad' }),
    girl2: princess({ face: 'blink', pose: 'sit' }),
    girlGlad: princess({ face: 'love', pose: 'cheer' }),
  }),
  /** "It's so cold in here!" */
  brr: bubble('蛋里好冷呀……', 'middle'),
  /** "Nobody plays with me." */
  sigh: bubble('唉，没人陪我玩', 'middle'),
};
