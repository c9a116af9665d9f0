import {
  bubble,
  door,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sign,
  states,
  table,
  word,
} from '#draw';

const seller = (face: Face, pose: 'hips' | 'cheer' | 'shrug') =>
  person('fox', 350, { face, pose, clothes: 'vest', colour: 'navy' });
const customer = (options: PersonOptions) =>
  person('rabbit', 250, { clothes: 'dungarees', colour: 'lime', ...options });
const HAT = '🎩';
/** One half of the shelf: a hat, or a note that it is sold out. */
const place = (size: '大' | '小', inStock: boolean, x: number) =>
  group(
    rect(122, 124, inStock ? 'lemon' : 'stone', 12),
    inStock
      ? draw(HAT, size === '大' ? 84 : 38)
          .ink()
          .at(0, size === '大' ? 16 : -6)
      : word('卖光', 36, { colour: 'lilac' }).at(0, 12),
    word(size, 30, { colour: inStock ? 'ink' : 'lilac' }).at(0, -45),
  ).at(x, 0);
const shelf = (big: boolean) => group(rect(276, 142, 'wood', 14).ink(), place('大', big, -64), place('小', !big, 64));

export const pictures = {
  parlour: placeCard('shop', { ground: 0.42, colouring: 'pink' }),
  /** "Come again!" It hangs above the way out. */
  sign: sign('欢迎再来').scale(0.8),
  ...states({ door_close: door(150, 266), door_open: door(150, 266, { open: true }) }),
  table: group(table(330, 120, 'green'), draw('👒', 92).at(-100, 84).ink(), draw('🎓', 84).at(106, 82).ink()),
  ...states({ leftlight: shelf(true), rightlight: shelf(false) }),
  ...states({
    fox: seller('sly', 'hips'),
    foxGloating: seller('happy', 'cheer'),
    foxStunned: seller('shock', 'shrug'),
    foxOutwitted: seller('cry', 'shrug'),
  }),
  ...states({
    rabbit: customer({ face: 'smile', pose: 'hips' }),
    rabbitInSmallHat: group(customer({ face: 'pout', pose: 'shrug' }).ink(), draw(HAT, 42).ink().at(0, 92)).at(-26, 0),
    rabbitInBigHat: group(customer({ face: 'pout', pose: 'shrug' }).ink(), draw(HAT, 170).ink().at(0, 92)).at(-26, 0),
    rabbitWondering: customer({ face: 'puzzled', pose: 'scratch' }),
    rabbitSelling: customer({ face: 'sly', pose: 'wave', hold: draw(HAT, 100) }).at(-26, 0),
    rabbitGifted: group(customer({ face: 'wow', pose: 'wave' }).ink(), draw(HAT, 90).ink().at(0, 106)).at(-26, 0),
  }),
  /** "All hats at half price!" */
  invitation: bubble('帽子半价，快来买！', 'left'),
  /** "No exchange!" */
  mine: bubble('只剩这号，不退哦！', 'left'),
  /** The fox's own words: "Hats at half price!" */
  offer: bubble('帽子半价，快来买！', 'middle', 'lemon'),
  /** "Don't go! I'll give you one!" */
  plea: bubble('别走呀，白送你！', 'left'),
  /** "Where do my ears go?" */
  ears: bubble('耳朵往哪儿放？', 'right'),
};
