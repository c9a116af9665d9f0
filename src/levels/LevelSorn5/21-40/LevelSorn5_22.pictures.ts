import {
  type Art,
  animal,
  bigFace,
  bubble,
  type Colour,
  confetti,
  draw,
  fill,
  group,
  headAndBody,
  line,
  oval,
  type PersonOptions,
  person,
  placeCard,
  ring,
  sign,
  states,
  stroke,
  type Who,
} from '#draw';

const HEIGHT = 330;

/** A figure seen from behind: its hair covers the face. */
function fromBehind(who: Who, hair: Colour, options: PersonOptions = {}): Art {
  const figure = person(who, HEIGHT, { ...options, face: 'none', without: ['glasses'] });
  return group(
    figure.ink(),
    oval(118, 112, hair)
      .plain()
      .at(...figure.spot('head')),
  );
}

/** A tiger's stripes, for a face that is 100 wide. */
const stripes = () =>
  group(
    ...[-1, 1].flatMap((side) =>
      [-22, -2, 18].map((y) =>
        fill('M0 -7L26 0L0 7Z', 'ink')
          .scale(side, 1)
          .at(side * -42, y),
      ),
    ),
    ...[-14, 0, 14].map((x) => fill('M-5 -12H5L0 10Z', 'ink').at(x, 42)),
  ).plain();

/** Lipstick that missed the mouth, for a face that is 100 wide. */
const scribble = () =>
  group(
    stroke('M-36 18L-20 30L-8 14L8 32L22 14L38 26', 8, 'red'),
    stroke('M-34 -26L-18 -14M-34 -14L-18 -26', 6, 'blue'),
    oval(20, 20, 'lime').at(26, 24),
  ).plain();

/** Purple blots, for a face that is 100 wide. */
const blots = () =>
  group(
    ...(
      [
        [-28, 26, 22],
        [20, 34, 16],
        [32, -18, 24],
        [-32, -20, 18],
        [0, 40, 14],
      ] as const
    ).map(([x, y, size]) => oval(size, size * 0.8, 'purple').at(x, y)),
  ).plain();

const TIGER: PersonOptions = { skin: 'amber', face: 'happy', colour: 'teal', without: ['glasses'] };

/** A face as the mirror shows it. */
const reflection = (face: Art) =>
  group(oval(146, 190, 'ice').plain(), face.ink())
    .crop(142, 186)
    .rounded(71);

const startled = headAndBody('dad', HEIGHT, { ...TIGER, face: 'shock', pose: 'carry' }).head;
const winner = person('dad', HEIGHT, { ...TIGER, pose: 'carry', hold: draw('🏆', 92) });

/** A contestant with paint on the face. */
const painted = (figure: Art, paint: Art) => group(figure.ink(), paint.at(...figure.spot('head')));

/** The three contestants, each on their own spot. */
const lineUp = (left: Art, middle: Art, right: Art) => group(left.at(-160, 0), middle, right.at(155, 0));

export const pictures = {
  playground: placeCard('playground', { ground: 0.44 }, sign('彩绘大赛').fit({ width: 260 }).at(0, 335)),
  ...states({
    girls: lineUp(
      fromBehind('princess', 'amber'),
      fromBehind('empress', 'hair'),
      fromBehind('dad', 'brownHair', { colour: 'teal' }),
    ),
    /** The winner's head, as he meets his son. */
    startled: painted(startled, stripes()).at(155, 0),
    girlsTurned: lineUp(
      painted(person('princess', HEIGHT, { pose: 'shrug', face: 'dizzy' }), scribble()),
      painted(person('empress', HEIGHT, { pose: 'hips', face: 'sick' }), blots()),
      painted(winner, stripes()),
    ),
  }),
  mirrorGirl1: reflection(group(bigFace('princess', 106, { face: 'dizzy' }), scribble())),
  mirrorGirl2: reflection(group(bigFace('empress', 106, { face: 'sick' }), blots())),
  mirrorGirl3: reflection(group(bigFace('dad', 106, TIGER), stripes())),
  mirror: group(
    stroke('M0 76V126', 26, 'gold'),
    ring(176, 220, 15, 'gold').at(0, 34),
    oval(148, 192, 'ice').at(0, 34),
    line(
      [
        [-34, 60],
        [-4, 92],
      ],
      8,
      'white',
    ).plain(),
  ),
  confetti: confetti(460, 260),
  cub: animal('tiger', 130, { face: 'love' }).flip(),
  ...states({
    /** "You don't understand art!" */
    modernArt: bubble('这叫艺术，你不懂！', 'middle'),
    /** "Don't look, my hand slipped!" */
    smudged: bubble('别照！我手滑了！', 'left').at(-100, 0),
    /** "Roar! Enough mirrors, vote!" */
    roar: bubble('嗷呜！照完快投票！', 'right').at(100, 0),
  }),
  /** The mirror: "Have a look at their faces first!" */
  lookFirst: bubble('先看看\n正脸嘛！', 'left'),
  /** The tiger cub: "Daddy!" */
  daddy: bubble('爸爸！', 'right'),
};
