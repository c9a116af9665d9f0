import {
  animal,
  bubble,
  card,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
} from '#draw';

const cook = (options: PersonOptions) => person('cook', 400, options);
const fish = animal('fish', 84, { face: 'talk', colour: 'blue' });
const cat = (face: Face) => animal('cat', 270, { pose: 'sit', face });

export const pictures = {
  wall: card(place('kitchen', 2600, 820, { colouring: 'blue', ground: 0.36 })),
  ...states({
    girl: cook({ face: 'cry', pose: 'shrug' }),
    cookDenying: group(cook({ face: 'pout', pose: 'hips' }).ink(), bubble('我可没偷吃！', 'middle').at(20, 245)),
    cookRelieved: cook({ face: 'happy', pose: 'cheer' }),
  }),
  ...states({ cat1: cat('whistle'), catHiccuping: cat('shock'), cat2: cat('shy') }),
  /** "Hic!", and "Faster, it's nearly out!" */
  ...states({ hiccup: bubble('嗝！', 'right'), hiccupAlmost: bubble('快点，就要出来了！', 'right') }),
  fish,
  /** "There's a slipper in there too!" */
  slipper: bubble('里面还有\n只拖鞋！', 'middle'),
  /** The insides of the cat and of the cook's pocket, on a dark film as large as the card. */
  insides: group(
    rect(1000, 820, 'night').plain(),
    animal('cat', 270, { pose: 'sit' }).ink().shape('purple').at(115, -175),
    fish.at(118, -172),
    cook({}).ink().shape('purple').at(-135, -15),
    draw('🥕', 70).at(-120, -80),
  ),
  /** The frame through which everything turns transparent. */
  glass: group(stroke('M-84 -96H84V40H-84Z', 18, 'teal'), rect(34, 90, 'wood', 14).at(0, -92)),
};
