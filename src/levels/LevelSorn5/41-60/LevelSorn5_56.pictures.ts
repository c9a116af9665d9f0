import {
  type Art,
  animal,
  bubble,
  type Colour,
  cardLayer,
  type Drawing,
  draw,
  frame,
  glow,
  group,
  melt,
  moon,
  oval,
  person,
  place,
  rect,
  ring,
  row,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

const SCREEN = { width: 430, height: 650 };

const phone = (...screen: readonly Art[]) =>
  group(
    melt(rect(480, 810, 'coal', 64), rect(84, 12, 'stone', 6).at(0, 378)).ink(),
    frame(SCREEN.width, SCREEN.height, ...screen)
      .rounded(16)
      .at(0, 36),
  );

const app = (colour: Colour, sign: Drawing) => group(rect(84, 84, colour, 22).ink(), draw(sign, 52));

const note = (first: string, second: string) =>
  group(rect(124, 92, 'yellow'), word(first, 30).at(0, 20), word(second, 30, { colour: 'red' }).at(0, -18)).ink();

export const pictures = {
  /** The phone with its lock screen: "Enter the code". */
  phone1: phone(
    place('hills', SCREEN.width, SCREEN.height, { colouring: 'night' }),
    word('输入密码', 40, { colour: 'white' }).plain().at(0, 212),
  ),
  /** The phone unlocked, with its owner's dog. */
  phone2: phone(
    place('hills', SCREEN.width, SCREEN.height, { colouring: 'morning' }),
    row([app('lemon', '📷'), app('pink', '🎵'), app('lime', '💬')], 38).at(0, 130),
    animal('dog', 290, { pose: 'sit', face: 'happy' }).ink().at(0, -130),
  ),
  /** The dog: "The code is my birthday!" */
  phone3: phone(
    place('hills', SCREEN.width, SCREEN.height, { colouring: 'morning' }),
    animal('dog', 290, { pose: 'sit', face: 'happy' }).ink().at(0, -130),
    draw('🎂', 130).ink().at(-130, -230),
    bubble('密码是我的生日！').ink().at(40, 90),
  ),
  ...states({ moon: moon(84, 'sleep'), moonGrumbles: moon(84, 'angry') }),
  stars: sparkles(80),
  point1: oval(26, 26, 'stone'),
  point2: oval(26, 26, 'yellow'),
  home: melt(oval(96, 96, 'silver'), oval(80, 80, 'smoke'), ring(36, 36, 5, 'stone', 10)).ink(),
  /** What the home button feels of the finger that holds it. */
  fingerprint: group(
    oval(72, 72, 'smoke').plain(),
    stroke('M-22 16V-2A22 24 0 0 1 22 -2V14M-11 20V0A11 13 0 0 1 11 0V20M0 2V22', 5, 'leaf').plain(),
  ),
  glow: cardLayer(glow(190, { colour: 'lime' }).at(0, -358)),
  /** A fan of the number 6, which also means "well done". */
  role: group(
    person('man', 420, { face: 'wow', pose: 'cheer', extra: ['sunglasses'], colour: 'rose' }).ink(),
    bubble('老铁，666！').ink().at(70, 260),
  ),
  ...states({
    /** "Code: 123456" */
    note: note('密码', '123456'),
    /** "Just kidding, burglar!" */
    noteKidding: note('小偷', '上当啦！'),
  }),
};
