import {
  type AnimalOptions,
  animal,
  bubble,
  draw,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  word,
} from '#draw';

const penguin = (options: AnimalOptions) => animal('penguin', 250, options).flip();
const rabbit = (options: PersonOptions) =>
  person('rabbit', 215, { clothes: 'jumper', colour: 'red', second: 'navy', ...options });

/** A patch of ice. */
const iceRink = group(
  oval(290, 90, 'sea').ink(),
  oval(240, 62, 'ice').plain().at(0, 4),
  ...[-40, 20].map((x) => rect(60, 7, 'white', 3).plain().turn(-24).at(x, 4)),
);

export const pictures = {
  bg: place('snow', 852, 820, { ground: 0.56 }),
  /** A wooden warning sign with a cap of snow, which doesn't say yet what of. */
  mark: frame(
    190,
    300,
    rect(16, 170, 'bark').ink().at(0, -100),
    oval(150, 96, 'orange').ink(),
    oval(172, 110, 'yellow').ink(),
    rect(110, 20, 'white', 10).ink().at(0, 56),
  ).endsAt('bottom'),
  ...states({
    stone: iceRink,
    /** Word has got round: the next ones are waiting for their turn. */
    queue: group(
      ...[-340, -260, -180].map((x, i) =>
        animal('penguin', 130 + 10 * i, { face: i === 1 ? 'wow' : 'happy' })
          .flip()
          .ink()
          .at(x, 30 - 12 * i),
      ),
      bubble('下一个是我！', 'middle').at(-215, 142),
      iceRink,
    ),
  }),
  ...states({
    boy1: rabbit({ pose: 'think', face: 'worry' }),
    boy2: rabbit({ pose: 'fold', face: 'freeze' }),
    princeRelieved: rabbit({ pose: 'shrug', face: 'puzzled' }),
  }),
  ...states({
    girl1: group(penguin({ pose: 'walk', face: 'calm' }).ink(), draw('📖', 84).at(86, -20)),
    girl2: penguin({ face: 'shock' }),
    girl3: penguin({ pose: 'fly', face: 'happy' }).turn(14).hovering(),
  }),
  /** "Care… care… c-c-cold!" */
  bubble: bubble('小……小……好冷！', 'left'),
  /** "Hush, I'm at the best part." */
  absorbed: bubble('嘘，正精彩呢', 'left'),
  // The question: "There is ice ahead. Penguin, be careful!"
  title1: word('前面结冰了，', 40),
  title2: word('企鹅要', 40),
  title3: word('小心！', 40).pad(0, 22),
};
