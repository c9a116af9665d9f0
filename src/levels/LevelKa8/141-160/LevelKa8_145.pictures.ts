import {
  animal,
  basket,
  beam,
  bottle,
  box,
  bubble,
  draw,
  frame,
  group,
  person,
  place,
  rect,
  shelf,
  states,
  torch,
  vase,
} from '#draw';

/** Twice the widest screen, so that no slide shows the cellar's end. */
const WIDTH = 1704;

/** A torch's light. It points to the right, and is brightest near the lamp. */
const light = (length: number, spread: number) =>
  group(...[1, 0.7].map((share) => beam(spread * share, length).turn(-90)));

export const pictures = {
  cellar: frame(
    WIDTH,
    820,
    place('cellar', WIDTH, 820, { colouring: 'dark', ground: 0.2 }),
    ...[200, -10].flatMap((y) => [-560, 0, 560].map((x) => shelf(520).at(x, y))),
    ...[150, 205, 400, 455, -400].map((x) => bottle(110, { level: 0.6 }).at(x, 272)),
    vase(130).at(400, 72),
    basket(130).at(-420, 66),
    box(130).at(-170, -290),
    ...[-1, 1].map((side) =>
      rect(WIDTH, 4, 'ink')
        .plain()
        .at(0, side * 408),
    ),
  ),
  torch_1: torch(150, { on: true, colour: 'green' }).pad(0, 10),
  /** The biggest one. Size isn't everything. */
  torch_2: torch(180, { on: true, colour: 'blue' }),
  torch_3: torch(140, { on: true, colour: 'red' }).pad(0, 14),
  shortBeam: light(60, 110),
  mediumBeam: light(150, 150),
  longBeam: light(290, 220),
  crate: box(130),
  ...states({
    mouse: animal('mouse', 95, { pose: 'lie', face: 'sleep' }),
    mouseInLove: animal('mouse', 125, { pose: 'sit', face: 'love' }).flip(),
    mouseYawning: animal('mouse', 95, { pose: 'sit', face: 'yawn' }),
  }),
  ...states({
    cat: animal('cat', 135, { pose: 'lie', face: 'sleep' }),
    catUnimpressed: animal('cat', 135, { pose: 'sit', face: 'bored' }),
  }),
  whisper: bubble('嘿嘿，看不见我～', 'right'),
  // "Who put a new battery in?!"
  newBattery: bubble('谁换的新电池？！', 'right'),
  ...states({
    thiefSneaking: person('prince', 300, { extra: ['mask'], pose: 'sneak', face: 'sly', hold: draw('🧀', 70) }),
    thiefCaught: group(
      person('prince', 300, { extra: ['mask'], pose: 'lift', face: 'shock' }),
      draw('🧀', 70).at(-85, -122).ink(),
    ),
  }),
};
