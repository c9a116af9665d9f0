import {
  animal,
  bubble,
  button,
  draw,
  type Face,
  group,
  moon,
  oval,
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
/** She comes in her everyday clothes. */
const actress = (face: Face) => lady({ clothes: 'jumper', colour: 'teal', second: 'navy', face });

const cat = animal('cat', 105, { pose: 'sit', colour: 'white' });
const [catX, catY] = cat.spot('head');
/** Its size, so that with the ears it is no taller than its row. */
const DISGUISED = 0.8;
/** A headband with the ears of a rabbit. */
const ears = group(
  ...[-15, 15].flatMap((x) => [
    oval(22, 66, 'white')
      .turn(x / 2)
      .ink()
      .at(x, 20),
    oval(9, 44, 'pink')
      .turn(x / 2)
      .plain()
      .at(x, 18),
  ]),
);

export const pictures = {
  stage: placeCard('stage', { ground: 0.42 }),
  ...states({
    girl: actress('smile'),
    ladyNodding: actress('happy'),
    ladyStartled: actress('shock'),
    /** Her costume. */
    clothes: lady({ only: 'clothes' }),
  }),
  mark: word('？', 110, { colour: 'red', rim: 'white' }),
  praise: bubble('这个对！', 'left'),
  doubt: bubble('这个不对…', 'left'),
  newYear: bubble('过年才吃！', 'left'),
  dragonBoat: bubble('端午才吃！', 'left'),
  /** The rabbit on the moon pounds herbs. */
  noPounding: bubble('它会捣药？', 'left'),
  /** The dog of the sky swallows the moon. */
  moonEater: bubble('它咬月亮！', 'left'),
  tooHot: bubble('烫烫烫！', 'left'),
  bt: button(120, 84, 'amber', '撤下'),
  cake: draw('🥮', 90),
  zongzi: draw('🫔', 90),
  dumplings: draw('🥟', 90),
  rabbit: animal('rabbit', 105, { pose: 'sit' }),
  /** A white cat with a rabbit's ears, which don't stay on. */
  ...states({
    cat: group(ears.at(catX, catY + 40), cat.ink()).scale(DISGUISED),
    catExposed: group(
      animal('cat', 105, { pose: 'sit', colour: 'white', face: 'shy' }).ink(),
      ears.turn(100).at(catX + 30, catY - 50),
    ).scale(DISGUISED),
  }),
  dog: animal('dog', 105, { pose: 'sit' }),
  moon: moon(320, 'happy'),
  sunlight: sun(330, 'happy'),
  stars: sparkles(320),
};
