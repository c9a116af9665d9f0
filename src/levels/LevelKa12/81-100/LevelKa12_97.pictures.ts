import {
  bubble,
  cardLayer,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stool,
} from '#draw';

const HEIGHT = 380;
const front = (options: PersonOptions) => person('singer', HEIGHT, { colour: 'rose', ...options });
const hidden = (face: Face, options: PersonOptions = {}) => person('man', HEIGHT, { face, ...options });

export const pictures = {
  palace: placeCard('palace', { ground: 0.45 }),
  ...states({
    boy_1: person('dad', HEIGHT, { face: 'happy' }),
    dadSquashed: person('dad', HEIGHT, { face: 'strain' }),
    dadTeased: group(draw('✌️', 84).at(0, 210), person('dad', HEIGHT, { face: 'happy' }).ink()),
  }),
  ...states({
    girl_2: person('clerk', HEIGHT, { face: 'happy' }),
    clerkSquashed: person('clerk', HEIGHT, { face: 'strain' }),
  }),
  ...states({
    girl_1: front({ face: 'happy', pose: 'hips' }),
    singerCrouching: front({ face: 'happy', pose: 'sit' }),
  }),
  ...states({
    /** A joke set of teeth has nipped his toe. */
    boy_2: hidden('shock'),
    boy_3: hidden('happy', { pose: 'back' }),
  }),
  /** All that is seen of him. */
  fingers: group(rect(40, 100, 'green', 12).at(0, -76), draw('✌️', 84)),
  question: draw('❓', 90),
  /** The camera on its stand. */
  block: group(
    rect(14, 90, 'stone').turn(14).at(-26, -70),
    rect(14, 90, 'stone').turn(-14).at(26, -70),
    draw('📷️', 130),
  ).scale(0.86),
  stool: stool(70),
  sweets: draw('🍬', 90),
  /** Clockwork teeth from a joke shop. */
  tooth: group(
    ...[-26, 26].map((x) => oval(42, 22, 'blue').ink().at(x, -50)),
    ...[-1, 1].map((side) =>
      group(
        rect(112, 42, 'rose', 18)
          .ink()
          .at(0, side * 22),
        ...[-36, -12, 12, 36].map((x) => rect(22, 24, 'white', 5).at(x, side * 12)),
      ),
    ),
  ).scale(0.85),
  /** The white margin of the photo. */
  print: cardLayer(
    group(
      ...[-242, 242].map((x) => rect(26, 820, 'white').at(x, 0)),
      rect(510, 26, 'white').at(0, 397),
      rect(510, 136, 'white').at(0, -342),
    ).plain(),
  ),
  /** "There's no room to the side!" */
  noRoom: bubble('两边都挤满啦！', 'middle'),
  /** "Don't move it!" */
  keepStill: bubble('别动，会拍糊的！', 'middle'),
  /** "Ouch, my toe! And even when I jump, only half my face is seen!" */
  ouch: bubble('哎哟，我的脚趾！\n跳起来也才露半张脸！', 'middle'),
  /** The hidden one: "My arm is long enough, but my face is blocked!" */
  inTheWay: bubble('手够长啦，脸还挡着呢！', 'middle'),
  /** "Thanks, now I'm the tallest!" */
  taller: bubble('谢谢，这下我最高！', 'middle'),
  /** "Later!" */
  later: bubble('拍完再吃！', 'middle'),
};
