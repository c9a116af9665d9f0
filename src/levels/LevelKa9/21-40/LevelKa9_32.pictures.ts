import {
  bubble,
  door,
  frame,
  glass,
  group,
  hammer,
  type PersonOptions,
  person,
  placeCard,
  sign,
  states,
  table,
} from '#draw';

const youth = (height: number, options: PersonOptions) =>
  person('man', height, { hair: 'tuft', hairColour: 'amber', clothes: 'jumper', colour: 'purple', ...options }).ink();
const squatting = youth(440, { pose: 'jump', only: 'body', reach: { left: [-80, -110], right: [80, -110] } })
  .scale(1.1, 0.5)
  .pin('feet', [0, -240]);
const washroom = (open: boolean) => group(door(170, 280, { open, colour: 'blue' }), sign('洗手间').at(0, 180));

export const pictures = {
  restaurant: placeCard('restaurant', { colouring: 'mint', ground: 0.3 }),
  ...states({ toilet: washroom(false), toiletOpen: washroom(true) }),
  ...states({
    role_1: person('rabbit', 210, { pose: 'wave' }),
    rabbitLaughing: person('rabbit', 210, { pose: 'cheer', face: 'happy' }),
  }),
  role_2: hammer(120),
  role_3: group(table(150, 90).at(0, -45), glass(90, { level: 0.8, liquid: 'yellow' }).at(0, 45)),
  // "But the door is so tall!"
  tall: bubble('门多高呀！', 'right'),
  // "You break it, you pay for it."
  costly: bubble('砸坏要赔的！', 'right'),
  // "Not another drop!"
  full: bubble('不能再喝了！', 'left'),
  // "And my hair is still perfect!"
  neat: bubble('发型没乱！', 'middle'),
  role_4: frame(250, 540, youth(480, { face: 'worry', pose: 'bow' })),
  youthDazed: frame(330, 540, youth(480, { face: 'dizzy', pose: 'shrug' })),
  youthStrained: frame(330, 540, youth(480, { face: 'strain', pose: 'run' })),
  role_5: frame(
    330,
    540,
    squatting,
    youth(440, { face: 'happy', only: 'head' }).pin('mouth', squatting.spot('neck')).at(0, 30),
  ),
};
