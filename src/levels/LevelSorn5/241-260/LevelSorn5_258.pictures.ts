import {
  balloon,
  bowl,
  bubble,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  signpost,
  smoke,
  states,
  steam,
  steps,
  word,
} from '#draw';

const emperor = (options: PersonOptions) => person('emperor', 262, options);
const guard = (options: PersonOptions) => person('heroine', 290, options);
const soup = group(bowl(88, 54, { liquid: 'amber' }), steam(46).at(0, 44)).withSpots({ grip: [0, -28] });
const empress = (options: PersonOptions) => person('empress', 290, { pose: 'give', hold: soup, ...options });

export const pictures = {
  hall: placeCard('palace', { ground: 0.52, colouring: 'marble' }),
  /** "Do not cross the line!" */
  ...states({
    sign: signpost(120, 240, word('禁止\n越线', 34, { colour: 'red' })),
    /** "Do not wipe the line!" */
    signNoWiping: signpost(132, 260, word('禁止\n擦线', 37, { colour: 'red' })),
  }),
  ...states({
    girl1: guard({ face: 'calm', pose: 'fold' }),
    /** "I haven't seen a thing!" */
    guardLookingAway: group(
      guard({ face: 'smile', pose: 'coverEyes' }).ink(),
      bubble('我什么都没看见！', 'middle').at(0, 180),
    ),
    guardSaluting: group(guard({ face: 'happy', pose: 'salute' }).ink(), bubble('皇上请！', 'middle').at(0, 180)),
  }),
  /** The empress, with dinner. */
  ...states({
    girl2: empress({ face: 'talk' }),
    flirt: empress({ face: 'wink' }).at(-4, 0),
    served: person('empress', 290, { face: 'happy', pose: 'clasp' }),
  }),
  balloon: balloon(96),
  /** "Flying over it counts too!" */
  flyingCounts: bubble('飞过去也算越线！', 'middle'),
  /** The line, drawn with chalk. */
  line: group(
    rect(505, 20, 'yellow'),
    ...steps(-246, 250, 26).map((x, i) => rect(16, 4, 'lemon', 2).at(x, ((i * 5) % 13) - 6)),
  )
    .plain()
    .crop(505, 30),
  chalkDust: smoke(84, { colour: 'lemon' }),
  ...states({
    man: emperor({ face: 'yum', pose: 'carry' }),
    manFlying: emperor({ face: 'wow', hold: balloon(84) }),
    manProtesting: emperor({ face: 'worry', pose: 'shrug' }),
    manAcross: emperor({ face: 'yum', hold: soup }),
  }),
  ...states({
    /** "My own law: I keep it too!" */
    bubble: bubble('朕定的规矩，\n朕也得守！', 'right'),
    /** "It's getting paler! Go on, don't stop!" */
    goOn: bubble('线变淡了！\n接着擦，别停！', 'right'),
  }),
};
