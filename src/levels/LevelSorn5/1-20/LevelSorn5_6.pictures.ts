import {
  type Art,
  animal,
  bubble,
  curtain,
  draw,
  frame,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  shade,
  states,
} from '#draw';

const owner = (options: PersonOptions) => person('auntie', 400, options);
const withFish = (cat: Art) => {
  const [x, y] = cat.spot('mouth');
  return group(cat.ink(), draw('🐟', 50).at(x, y - 20));
};

export const pictures = {
  room: placeCard('room', { colouring: 'blue' }, rect(460, 26, 'white', 8).at(0, 34).ink()),
  /** The window. */
  pane: group(
    rect(430, 262, 'white', 8).ink(),
    frame(398, 230, shade(398, 230, 'sky', 'skyLow')),
    rect(12, 230, 'white'),
  ),
  ...states({
    cat: animal('cat', 150, { pose: 'sit', face: 'sly' }),
    /** With the fish, which it has just stolen. */
    catCaught: withFish(animal('cat', 150, { pose: 'sit', face: 'shock' })),
    catSwinging: person('cat', 210, { face: 'happy', reach: { left: [-38, 98], right: [38, 98] } }).hovering(),
  }),
  ...states({
    girl: owner({ pose: 'shrug', face: 'puzzled', hold: draw('🐟', 90) }),
    womanAnnoyed: owner({ pose: 'hips', face: 'angry' }),
    womanRelieved: owner({ pose: 'cheer', face: 'happy' }),
  }),
  /** "Glass covers nothing!" */
  glass: bubble('玻璃可遮不住！', 'left'),
  /** "There's another curtain showing!" */
  another: bubble('还露着一个窗帘！', 'left'),
  /** "The fish is for the cat! Where is it?" */
  bait: bubble('鱼是给猫的！猫呢？', 'left'),
  /** The curtain. */
  tshirt: curtain(214, 282, 'amber'),
};
