import { type Art, bubble, type Colour, desk, draw, group, person, placeCard, rect, states, word } from '#draw';

/** A desk with a lunch box before it. The box's left half is free for a name tag. */
const lunch = (food: Art) =>
  group(
    desk(232, 160),
    rect(214, 134, 'sea', 22).ink().at(0, 6),
    rect(190, 110, 'white', 14).plain().at(0, 6),
    food.at(50, 4),
  );
/** Three pieces of something. */
const three = (food: Art) => group(food.at(-18, 18), food.at(20, 8), food.at(-2, -18));

const tag = (name: string, colour: Colour) => group(rect(92, 76, colour, 6).ink(), word(name, 36)).turn(-5);

export const pictures = {
  classroom: placeCard('classroom', { colouring: 'blue', ground: 0.58 }),
  ...states({
    role_1: person('rabbit', 270, { face: 'puzzled', pose: 'think' }),
    rabbitEating: person('rabbit', 270, { face: 'yum', pose: 'carry' }),
  }),
  ...states({
    role_2: person('bear', 240, { face: 'chew', extra: ['glasses'] }),
    bearTempted: person('bear', 240, { face: 'sly', extra: ['glasses'], look: 'left' }),
    bearCross: person('bear', 240, { face: 'angry', extra: ['glasses'], pose: 'hips' }),
  }),
  ...states({
    role_3: person('cat', 240, { face: 'yum' }),
    catGuarding: person('cat', 240, { face: 'scared', pose: 'hug', look: 'right' }),
    catCross: person('cat', 240, { face: 'angry', pose: 'point' }),
  }),
  ...states({
    role_4: person('monkey', 240, { face: 'worry', pose: 'think' }),
    monkeyCaught: person('monkey', 240, { face: 'whistle', pose: 'back' }),
    monkeyPoints: person('monkey', 240, { face: 'pout', pose: 'point' }).flip(),
    monkeyEating: person('monkey', 240, { face: 'happy', pose: 'carry' }),
  }),
  bananas: lunch(draw('🍌', 88)),
  honey: lunch(draw('🍯', 82)),
  fish: lunch(draw('🐟', 82)),
  carrots: lunch(three(draw('🥕', 56))),
  /** "Kitty, shall we swap too?" */
  shallWe: bubble('小猫，咱也换换？', 'middle'),
  /** "It's stuck to the desk! Who sits there eats it!" */
  stuckFast: bubble('粘在桌上了！\n谁坐谁吃！', 'right'),
  /** "Don't stick it on my forehead!" */
  notOnMe: bubble('别贴我脑门上！', 'middle'),
  text_1: tag('小兔', 'wallPink'),
  text_2: tag('小熊', 'meadow'),
  text_3: tag('小猫', 'sea'),
  text_4: tag('小猴', 'lemon'),
};
