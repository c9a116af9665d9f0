import {
  type AnimalOptions,
  animal,
  bubble,
  door,
  type Face,
  glass,
  group,
  hammer,
  person,
  placeCard,
  sign,
  states,
  table,
} from '#draw';

/** A giraffe of the same size, whatever the length of its neck. */
const giraffe = (face: Face, options: AnimalOptions = {}) => animal('giraffe', 500, { face, ...options }).flip();
const washroom = (open: boolean, text = '洗手间') =>
  group(door(170, 280, { open, colour: 'blue' }), sign(text).at(0, 180));

export const pictures = {
  restaurant: placeCard('restaurant', { colouring: 'mint', ground: 0.3 }),
  ...states({ toilet: washroom(false), toiletOpen: washroom(true), toiletOccupied: washroom(false, '有人') }),
  ...states({
    role_1: person('rabbit', 210, { pose: 'wave' }),
    rabbitUrgent: person('rabbit', 210, { pose: 'wring', face: 'strain' }),
    rabbitLaughing: person('rabbit', 210, { pose: 'cheer', face: 'happy' }).at(-5, 0),
  }),
  role_2: hammer(120),
  role_3: group(table(150, 90).at(0, -45), glass(90, { level: 0.8, liquid: 'yellow' }).at(0, 45)),
  // "But the door is so tall!"
  tall: bubble('门多高呀！', 'right'),
  // "You break it, you pay for it."
  costly: bubble('砸坏要赔的！', 'right'),
  // "Doors don't grow!"
  stays: bubble('门可不会长高！', 'right'),
  // "But where do I put my head?"
  where: bubble('那我的头\n往哪儿放？', 'left'),
  // "I was next!"
  meToo: bubble('本来轮到我呀！', 'right'),
  // "Not another drop!"
  full: bubble('不能再喝了！', 'left'),
  // "Didn't even bump my horns!"
  neat: bubble('犄角都没碰着！', 'middle'),
  ...states({
    role_4: giraffe('worry'),
    giraffePuzzled: giraffe('puzzled'),
    giraffeUrgent: giraffe('strain', { pose: 'walk' }),
    role_5: giraffe('happy', { neck: 0.2 }),
  }),
};
