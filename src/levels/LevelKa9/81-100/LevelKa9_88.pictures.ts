import { bubble, type Colour, group, house, type PersonOptions, panel, person, poly, rect, states, word } from '#draw';

const agent = (options: PersonOptions) => person('fox', 270, { clothes: 'suit', colour: 'navy', ...options });

/** A step of the price: its change, and the price after it. */
const step = (change: string, colour: Colour, price: string) =>
  group(word(change, 28, { colour }).at(0, 32), word(price, 42).at(0, -22));

const steps = (fallen: string, risen: string) =>
  group(
    rect(490, 130, 'white', 12).plain(),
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

export const pictures = {
  home: house(310),
  ...states({
    agent: agent({ face: 'sly', pose: 'shrug' }),
    agentGleeful: agent({ face: 'love', pose: 'cheer', hold: '💰' }),
    agentCrying: agent({ face: 'cry', pose: 'sit' }),
  }),
  prices: steps('？', '？'),
  pricesSolved: steps('90万', '99万'),
  patter: bubble('一降一涨，扯平啦', 'right'),
  glee: bubble('成交！多赚啦', 'right'),
  lament: bubble('我的一万块呀！', 'right'),
  button: panel(150, 100, 'lemon'),
};
