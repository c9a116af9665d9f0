import {
  bubble,
  button,
  card,
  cloud,
  draw,
  fill,
  group,
  lastWord,
  melt,
  type PersonOptions,
  person,
  place,
  states,
  word,
} from '#draw';

/** A mountain with snow on both of its peaks. */
export const mountain = (width: number) =>
  melt(
    fill('M-200 150L-72 -118Q-50 -150 -26 -118L30 -28L62 -70Q80 -90 98 -68L200 150Z', 'teal', 4),
    fill('M-98 -64L-72 -118Q-50 -150 -26 -118L8 -64L-20 -76L-45 -54L-70 -78Z', 'white', 3),
    fill('M46 -49L62 -70Q80 -90 98 -68L112 -38L92 -46L74 -30L60 -46Z', 'white', 3),
  ).fit({ width });

const elder = (options: PersonOptions) => person('grandpa', 330, { clothes: 'robe', colour: 'sky', ...options });

export const pictures = {
  // The question: "Who is beside the mountain?" and "Even immortals can hardly guess".
  title1: word('山旁边的人是谁？', 42, { colour: 'white' }),
  title2: lastWord(176, 78, '神仙难猜', 42),
  clouds: card(place('hills', 510, 590, { ground: 0.34, colouring: 'morning' })),
  mountain: mountain(330),
  ...states({
    role: elder({ pose: 'think', face: 'puzzled' }),
    roleShrugging: elder({ pose: 'shrug', face: 'worry' }).at(20, 0),
    roleClimbing: elder({ pose: 'cheer', face: 'hot' }),
    roleImmortal: group(
      elder({ pose: 'wave', face: 'happy', colour: 'white', second: 'gold', extra: ['beard'] }).ink(),
      cloud(190).ink().at(0, -165),
    ),
  }),
  /** "Person and mountain make …?" */
  sumAsked: word('人+山=？', 60, { colour: 'blue', rim: 'white' }),
  sum: word('人+山=仙', 60, { colour: 'red', rim: 'white' }),
  /** Tall enough to look out from behind the mountain. */
  woodcutter: group(
    person('man', 270, { face: 'pout', look: 'left' }).ink(),
    draw('🪓', 62).flip().turn(10).ink().at(32, -10),
  ),
  /** "But I'm beside the mountain too!" */
  meToo: bubble('我也在山旁边啊！', 'right'),
  // The answers: a woodcutter, a hunter, a farmer.
  bt1: button(150, 92, 'amber', '樵夫'),
  bt2: button(150, 92, 'amber', '猎人'),
  bt3: button(150, 92, 'amber', '农夫'),
};
