import {
  bubble,
  chilled,
  type Face,
  group,
  type PersonOptions,
  pair,
  panel,
  person,
  placeCard,
  poster,
  rect,
  shower,
  sign,
  states,
  umbrella,
  word,
} from '#draw';

const girl = (options: PersonOptions) => person('clerk', 310, options);

/** An old couple, close together under an umbrella that is just large enough. */
function couple(face: Face, look?: 'left') {
  const options = { face, ...(look && { look }) };
  const two = pair('grandpa', 'grandma', 300, { left: options, right: options });
  const grip = two.spot('left.rightHand');
  return group(umbrella(250, 300, { colour: 'red' }).pin('grip', grip), two);
}

/** The sheet shows an umbrella that is sold out. */
const sheet = (soggy: boolean) =>
  group(
    poster(150, 190, {
      colour: soggy ? 'ice' : 'lemon',
      content: group(
        umbrella(96, 90, { colour: 'teal' }).at(0, 14),
        word('雨伞卖光', 28, { colour: 'red' }).plain().at(0, -52),
      ),
    }),
  ).turn(soggy ? -14 : 0);

const falling = (frame: 1 | 2 | 3) => shower(500, 800, frame).fade(0.55).crop(504, 814);

export const pictures = {
  street: placeCard('street', { ground: 0.45, colouring: 'morning' }),
  /** "It's pouring. Quick, give her an …" */
  title1: word('下雨了，快给她一把', 44),
  ...states({
    title2: word('伞', 44).pad(18, 18),
    /** Drawn against the lean of the umbrella, so that the character can still be read. */
    umbrella: word('伞', 230, { colour: 'red', rim: 'white' }).turn(-38),
  }),
  station: group(
    rect(14, 470, 'silver').at(-70, -15),
    rect(14, 470, 'silver').at(70, -15),
    panel(180, 230, 'teal', 14).at(0, -40),
    sign('公交站').fit({ width: 180 }).at(0, 190),
  ),
  ...states({ poster: sheet(false), posterSoggy: sheet(true) }),
  ...states({
    girl: chilled('clerk', 310),
    girlSneezing: girl({ face: 'sneeze', pose: 'coverMouth' }),
    girlDry: girl({ face: 'happy', reach: { right: [46, 90] } }),
  }),
  ...states({ couple: couple('smile'), coupleClinging: couple('worry'), coupleAmazed: couple('wow', 'left') }),
  /** "There's no more room!" */
  refusal: bubble('挤不下啦！', 'middle'),
  /** "That one is made of paper!" */
  paper: bubble('那是纸做的呀！', 'middle'),
  /** "Darling, I want one like that!" */
  wantOne: bubble('老伴，咱也\n要一把！', 'right'),
  rain: falling(1),
  rain2: falling(2),
  rain3: falling(3),
};
