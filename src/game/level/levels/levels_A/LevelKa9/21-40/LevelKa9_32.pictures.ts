import {
  type Drawing,
  door,
  draw,
  frame,
  group,
  type PersonOptions,
  panel,
  person,
  placeCard,
  sign,
  states,
  word,
} from '#draw';

const youth = (height: number, options: PersonOptions) =>
  person('man', height, { hair: 'tuft', hairColour: 'amber', clothes: 'jumper', colour: 'purple', ...options }).ink();
const squatting = youth(440, { pose: 'jump', only: 'body', reach: { left: [-80, -110], right: [80, -110] } })
  .scale(1.1, 0.5)
  .pin('feet', [0, -240]);
const plan = (emoji: Drawing, caption: string) =>
  group(panel(140, 160), draw(emoji, 84).ink().at(0, 24), word(caption, 30).plain().at(0, -50));
const washroom = (open: boolean) => group(door(170, 280, { open, colour: 'blue' }), sign('洗手间').at(0, 180));

export const pictures = {
  restaurant: placeCard('restaurant', { colouring: 'mint', ground: 0.21 }),
  ...states({ toilet: washroom(false), toiletOpen: washroom(true) }),
  role_1: plan('💥', '硬闯'),
  role_2: plan('🔨', '拆墙'),
  role_3: plan('⏳', '再忍忍'),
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
