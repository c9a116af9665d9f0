import {
  type Art,
  animal,
  bubble,
  bush,
  card,
  egg,
  nest,
  type PersonOptions,
  person,
  place,
  states,
  word,
} from '#draw';
import { eggWords } from '../../LevelIP1/1-20/eggWords';

const princess = (options: PersonOptions) => person('princess', 370, options);
const inNest = (thing: Art, y: number) => nest(280, 112, { content: thing.at(0, y) });

export const pictures = {
  bg1: card(place('garden', 852, 820, { ground: 0.5 }), 0),
  bg2: bush(290),
  ...states({
    egg1: inNest(egg(210, { colour: 'lemon' }), 88),
    egg2: inNest(animal('dinosaur', 230, { face: 'love', colour: 'cyan' }), 98),
  }),
  ...states({
    girl1: princess({ face: 'sad' }),
    girl2: princess({ face: 'blink', pose: 'sit' }),
    girlStartled: princess({ face: 'shock', pose: 'cheeks' }),
    girlGlad: princess({ face: 'love', pose: 'hug' }),
  }),
  ...eggWords,
  /** The dinosaur: "Mummy!" */
  hello: bubble(word('妈妈！', 50), 'middle'),
  /** "Nobody plays with me." */
  sigh: bubble('唉，没人陪我玩', 'middle'),
};
