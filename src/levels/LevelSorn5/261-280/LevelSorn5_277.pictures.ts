import {
  type Art,
  animal,
  bubble,
  burst,
  type Colour,
  card,
  confetti,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  place,
  rect,
  ribbon,
  withFace,
} from '#draw';

/**
 * A nesting doll, centred on the origin.
 *
 * @param details What is painted on it besides, in a drawing that is 200 units high.
 */
export function nestingDoll(height: number, colour: Colour, face: Face = 'smile', ...details: readonly Art[]): Art {
  const doll = melt(
    fill('M-54 100Q-88 40 -50 -6Q-66 -100 0 -104Q66 -100 50 -6Q88 40 54 100Z', colour, 6),
    oval(88, 92, 'lemon').at(0, -50),
    draw('🌷', 58).at(0, -50),
    oval(84, 78, 'skin').at(0, 46),
    fill('M-42 -46Q-36 -88 0 -88Q36 -88 42 -46Q22 -66 0 -74Q-22 -66 -42 -46Z', 'hair', 3),
  );
  return melt(withFace(doll, face, { width: 66, at: [0, 44] }), ...details).fit({ height });
}

const sunglasses = person('man', 430, { extra: ['sunglasses'], only: 'glasses' }).centre();
const star = draw('⭐', 40);

export const pictures = {
  premiere: card(
    group(
      place('street', 2556, 820, { ground: 0.46, colouring: 'evening' }),
      rect(2556, 230, 'crimson').plain().at(0, -275),
      ribbon('电影节').scale(1.4).at(0, 270),
    ),
  ),
  reporter: person('neighbour', 380, { pose: 'sideGive', hold: draw('📷', 80) }),
  flashlight: burst(60, { frame: 3, colour: 'yellow' }),
  girl1: nestingDoll(290, 'rose'),
  girl2_1: nestingDoll(360, 'teal', 'happy'),
  girl2_2: nestingDoll(360, 'purple', 'happy', sunglasses.fit({ width: 84 }).at(0, 50), star.at(0, 92)),
  girl3: nestingDoll(430, 'gold', 'happy', sunglasses.fit({ width: 84 }).at(0, 50), star.at(0, 92)),
  /** The other way along the carpet there is only a cat, who thinks that she is the star. */
  cat: group(animal('cat', 190, { pose: 'sit', face: 'smug' }).ink(), bubble('明星？喵！', 'left').at(60, 150)),
  /** "I'm a fan of hers!" */
  remark: bubble('我是她的影迷！'),
  /** "I've come for an autograph!" */
  autograph: bubble('我来要签名！'),
  /** "Hush, they are asleep in here!" */
  asleep: bubble('嘘，里面睡着呢！'),
  confetti: confetti(420, 320),
  inner: group(
    ...[
      { height: 190, x: 70, colour: 'teal' },
      { height: 130, x: -35, colour: 'orange' },
    ].map(({ height, x, colour }) =>
      nestingDoll(height, colour as Colour, 'happy', sunglasses.fit({ width: 84 }).at(0, 50), star.at(0, 92))
        .ink()
        .at(x, height / 2),
    ),
  ),
  /** The smallest star, who has pushed up her sunglasses to scowl. */
  tiny: group(
    nestingDoll(160, 'rose', 'furious', sunglasses.fit({ width: 76 }).at(0, 82))
      .ink()
      .at(0, 80),
    bubble('签名找我！', 'middle').at(0, 204),
  ),
};
