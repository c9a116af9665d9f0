import {
  type AnimalOptions,
  animal,
  bubble,
  chequers,
  draw,
  fill,
  group,
  melt,
  place,
  rect,
  states,
  word,
} from '#draw';

const rabbit = (options: AnimalOptions) => animal('rabbit', 150, options).flip();
const tortoise = (options: AnimalOptions) => animal('tortoise', 90, options).flip();

export const pictures = {
  /** Wide enough to pan on the widest screen. */
  playground: group(
    place('desert', 1180, 820, { ground: 0.6, colouring: 'evening' }),
    rect(1180, 330, '#E9B48A').at(0, -130).plain(),
    ...[35, -130, -295].map((y) => rect(1180, 7, 'white').at(0, y).plain()),
    chequers(18, 2, 18).at(232, -130),
    ...[-408, 408].map((y) => rect(1180, 4, 'ink').plain().at(0, y)),
  ),
  ...states({
    stone: draw('🪨', 150),
    stoneAwake: group(draw('🪨', 112).at(-18, 19), tortoise({ face: 'happy' }).scale(1.5).at(20, -20)),
  }),
  barrier: draw('🚧', 90),
  ...states({
    rabbit_1: rabbit({ face: 'smug' }),
    rabbit_2: rabbit({ face: 'smug', pose: 'walk' }).at(0, 12),
    rabbitGloating: rabbit({ face: 'happy', pose: 'sit' }),
    rabbitDizzy: rabbit({ face: 'dizzy', pose: 'sit' }),
  }),
  ...states({
    tortoise_1: tortoise({}),
    tortoise_2: tortoise({ face: 'strain', pose: 'walk' }),
    tortoiseSad: tortoise({ face: 'sad' }),
    tortoiseProud: tortoise({ face: 'happy' }),
  }),
  gloat: bubble('这回没人能拦我', 'left'),
  tooLow: bubble('这么矮？一跳就过！', 'left'),
  /** "No pushing! I run by myself!" */
  myself: bubble('别推！我自己跑！', 'left'),
  /** Its tail points to the right, where the sleeper is. */
  snore: melt(rect(150, 60, 'white', 30), fill('M52 20L108 40L72 -2Z', 'white', 4), word('呼噜……', 30)),
  /** The stone: "I'm its grandpa!" */
  grandpa: bubble('我是它爷爷！', 'middle'),
  blocked: bubble('谁放的石头？！', 'left'),
};
