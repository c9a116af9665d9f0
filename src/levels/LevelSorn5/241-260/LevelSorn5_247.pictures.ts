import {
  animal,
  box,
  bubble,
  bust,
  candle,
  confetti,
  draw,
  group,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
  word,
} from '#draw';

const child = (options: PersonOptions) => person('kid', 260, options);
const girl = (options: PersonOptions) => person('girl', 300, { hair: 'bob', ...options });
const man = (options: PersonOptions) => person('boy', 300, options);
const cake = draw('🎂', 130);

/** She hides the cake behind her back, but it is wider than she is, and a candle burns beside her. */
const hidingCake = (options: PersonOptions) => {
  const figure = girl({ pose: 'back', ...options });
  const y = figure.spot('belly')[1];
  return group(
    candle(56)
      .at(82, y + 8)
      .ink(),
    cake
      .scale(0.85)
      .at(46, y - 36)
      .ink(),
    figure.ink(),
  );
};
/** He hides the present under his hat, but when he shrugs its ribbon hangs out. */
const hidingPresent = (options: PersonOptions, ribbon = false) => {
  const figure = man(options);
  const [x, y] = figure.spot('top');
  return group(
    figure.ink(),
    ...(ribbon ? [stroke('M44 0Q66 10 58 36M44 0Q84 0 90 24', 9, 'red').at(x, y - 4)] : []),
    draw('🎩', 130).at(x, y + 36),
  );
};
const giver = man({ face: 'happy' });

export const pictures = {
  customIcon: group(box(170), word('？', 80).at(0, -10)),
  park: placeCard('playground', { ground: 0.42, colouring: 'evening' }),
  confetti: confetti(470, 250),
  /** A parcel that is all too easy to find, and the frog in it: "Got you!" */
  ...states({
    gift: draw('🎁', 150),
    giftOpen: group(
      animal('frog', 96, { face: 'happy' }).at(0, 60).ink(),
      draw('🎁', 150).crop(150, 96, 0, -27).endsAt('bottom').ink(),
      bubble('上当啦！', 'right').at(-120, 110),
    ),
  }),
  /** "One more is missing!" */
  oneMore: bubble('还差一样！', 'middle'),
  /** A rabbit looks out of the hat: "Is there carrot cake?" */
  stowaway: group(
    bust('rabbit', 105, { face: 'yum' }).at(0, 45).ink(),
    draw('🎩', 125).turn(180).ink().at(0, -45),
    bubble('有胡萝卜味的吗？', 'topRight').at(-165, -32),
  ),
  ...states({ master1: child({ face: 'sad', pose: 'sit' }), master2: child({ face: 'happy', pose: 'jump' }) }),
  ...states({
    girl1: hidingCake({ face: 'whistle' }),
    girlDenying: group(hidingCake({ face: 'sly' }), bubble('什么生日？', 'middle').at(-16, 190)),
    girl2: girl({ face: 'happy', pose: 'carry', hold: cake.ink() }),
  }),
  ...states({
    man1: hidingPresent({ face: 'whistle', pose: 'back' }),
    manDenying: hidingPresent({ face: 'sly', pose: 'shrug' }, true),
    man2: group(giver.ink(), draw('🎁', 120).at(giver.spot('top')[0], giver.spot('top')[1] + 44)),
  }),
};
