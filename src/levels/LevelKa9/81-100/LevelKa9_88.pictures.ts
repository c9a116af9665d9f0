/*
 * Draws a house sale between a fox and a rabbit, with a strip that shows a price before and after
 * two changes. The strip is built by one function for both its unsolved and its solved state, so
 * only the figures differ when LevelKa9_88 swaps them.
 */
import {
  bubble,
  type Colour,
  card,
  draw,
  group,
  house,
  type PersonOptions,
  panel,
  person,
  place,
  poly,
  rect,
  states,
  word,
} from '#draw';

const agent = (options: PersonOptions) => person('fox', 270, { clothes: 'suit', colour: 'navy', ...options });

const buyer = (options: PersonOptions) => person('rabbit', 165, options);

/** The heap of carrots in front of the house: where, how large and how far turned. */
const CARROTS = [
  [62, -44, 80, 0],
  [100, -56, 84, 40],
  [28, -64, 84, -40],
  [104, -104, 100, 80],
  [50, -108, 100, -10],
] as const;

/** A step of the price: its change, and the price after it. */
const step = (change: string, colour: Colour, price: string) =>
  group(word(change, 28, { colour }).at(0, 32), word(price, 42).at(0, -22));

/**
 * The two results come in as finished text and are not calculated here. The second 10% is taken
 * from the lower price: 100 less 10 is 90, and 90 plus 9 is 99. The three steps stand 165 apart,
 * so the arrows at 82 fall halfway between them, level with the prices at -22.
 */
const steps = (fallen: string, risen: string) =>
  group(
    rect(476, 124, 'white', 12).plain(),
    ...[-82, 82].map((x) =>
      poly(
        [
          [-7, 12],
          [9, 0],
          [-7, -12],
        ],
        'stone',
      )
        .plain()
        .at(x, -22),
    ),
    step('原价', 'ink', '100万').at(-165, 0),
    step('先降10%', 'leaf', fallen),
    step('再涨10%', 'red', risen).at(165, 0),
  );

/**
 * The sum in `lament`, 一万, is the gap between the first and the last price, 100万 and 99万; it has
 * to follow if the prices change.
 */
export const pictures = {
  street: card(place('street', 510, 636, 0.5)),
  ...states({
    home: house(310),
    /** What the rabbit has saved went into carrots. */
    homeOpen: group(
      house(310, { open: true, lit: true }),
      ...CARROTS.map(([x, y, size, turn]) => draw('🥕', size).ink().turn(turn).at(x, y)),
    ),
  }),
  ...states({
    buyer: buyer({ face: 'puzzled', pose: 'think' }),
    buyerDismayed: buyer({ face: 'cry', pose: 'droop' }),
    buyerPaying: buyer({ face: 'happy', pose: 'sideGive', hold: draw('🥕', 70).turn(90) }),
    buyerMovingIn: buyer({ face: 'happy', pose: 'cheer', hold: draw('🔑', 50) }),
  }),
  ...states({
    agent: agent({ face: 'sly', pose: 'shrug' }),
    agentGleeful: agent({ face: 'love', pose: 'cheer', holdLeft: '💰' }),
    agentStunned: agent({ face: 'shock', pose: 'sit' }),
    agentCrying: agent({ face: 'cry', pose: 'sit' }),
  }),
  prices: steps('？', '？'),
  pricesSolved: steps('90万', '99万'),
  patter: bubble('一降一涨，扯平啦', 'right'),
  glee: bubble('成交！多赚啦', 'right'),
  /** "One a month!" */
  rate: bubble('每月还一根！', 'middle'),
  lament: bubble('我的一万块呀！', 'right'),
  button: panel(150, 100, 'lemon'),
};
