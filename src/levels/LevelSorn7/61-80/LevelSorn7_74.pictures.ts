import {
  animal,
  barbell,
  bubble,
  confetti,
  draw,
  type Face,
  group,
  oval,
  panel,
  person,
  placeCard,
  rect,
  ring,
  states,
} from '#draw';

const BAG = [0, -110] as const;
const HEAD = person('boy', 450).spot('head');
const bag = draw('🎒', 245).centre();
/** A boy who can hardly carry his school bag. */
const boy = (face: Face) => group(person('boy', 450, { face, pose: 'stand' }).ink(), bag.ink().at(...BAG));

export const pictures = {
  stage: placeCard('playground', { ground: 0.4, colouring: 'morning' }),
  ...states({
    girl: boy('strain'),
    /** What the scanner sees: the bag's outline, and what belongs in it. */
    clothe: group(
      group(bag.shape('sky'), draw('📘', 56).at(34, -78), draw('✏️', 50).at(22, 50)).at(...BAG),
      // What is in his head, for whoever looks there first.
      group(oval(160, 130, 'sky').plain(), draw('🍦', 96)).at(HEAD[0], HEAD[1] + 42),
    ),
    boyPuffing: boy('hot'),
    /** The bag is light now, and he throws up his arms. */
    boyRelieved: group(
      person('boy', 450, { face: 'happy', pose: 'lift' }).ink(),
      bag.fit({ width: 140 }).ink().at(0, -98),
    ),
  }),
  // The things to find.
  prop1: draw('🍉', 74),
  prop2: barbell(78),
  prop3: animal('cat', 56, { pose: 'lie', face: 'sleep' }),
  catAwake: animal('cat', 74, { pose: 'sit', face: 'happy' }),
  /** Its own school bag, with a fish in it. */
  catPupil: group(
    draw('🐟', 40).turn(75).ink().at(46, 26),
    draw('🎒', 54).ink().at(44, -8),
    animal('cat', 74, { pose: 'sit', face: 'happy' }).ink(),
  ).fit({ width: 86 }),
  box: group(rect(36, 84, 'coal', 14).at(0, -110), ring(156, 156, 19, 'navy', 26), oval(13, 13, 'lime').at(0, -69)),
  /** The tray for what is found. */
  tray: group(panel(96, 300, 'white', 20), ...[96, 0, -96].map((y) => ring(78, 78, 4, 'silver').plain().at(0, y))),
  /** "The kitten wants to go to school, too!" */
  pupil: bubble('小猫也想\n去上学！', 'middle'),
  /** "That's my snack!" */
  snack: bubble('那是我的课间餐！', 'middle'),
  /** "That's for gym class!" */
  training: bubble('那是体育课用的！', 'middle'),
  /** "I do need that book!" */
  needed: bubble('课本可不能拿走！', 'middle'),
  confetti: confetti(480, 260),
};
