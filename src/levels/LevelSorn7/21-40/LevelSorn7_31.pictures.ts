import {
  animal,
  bubble,
  button,
  draw,
  moon,
  type PersonOptions,
  person,
  placeCard,
  sparkles,
  states,
  sun,
  word,
} from '#draw';

const HEIGHT = 400;
const lady = (options: PersonOptions) => person('fairy', HEIGHT, { pose: 'shrug', ...options });

export const pictures = {
  stage: placeCard('stage', { ground: 0.42 }),
  ...states({
    girl: lady({ clothes: 'jumper', colour: 'teal', face: 'smile' }),
    ladyNodding: lady({ clothes: 'jumper', colour: 'teal', face: 'happy' }),
    ladyPuzzled: lady({ clothes: 'jumper', colour: 'teal', face: 'puzzled' }),
    /** Her costume. */
    clothes: lady({ only: 'clothes' }),
  }),
  mark: word('？', 110, { colour: 'red', rim: 'white' }),
  praise: bubble('这个对！', 'left'),
  doubt: bubble('这个不对…', 'left'),
  bt: button(120, 84, 'amber', '撤下'),
  cake: draw('🥮', 90),
  zongzi: draw('🫔', 90),
  dumplings: draw('🥟', 90),
  rabbit: animal('rabbit', 105, { pose: 'sit' }),
  cat: animal('cat', 105, { pose: 'sit' }),
  dog: animal('dog', 105, { pose: 'sit' }),
  moon: moon(320, 'happy'),
  sunlight: sun(330, 'happy'),
  stars: sparkles(320),
};
