import {
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  fill,
  groundShadow,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const BODY = 'M0 -92C52 -92 62 -40 72 10C84 66 50 98 0 98C-50 98 -84 66 -72 10C-62 -40 -52 -92 0 -92Z';

/** The bee from the front. Her two stripes and her tie write 土, which nobody sees until it is `inked`. */
const bee = (face: Face, inked = false) =>
  group(
    ...[-1, 1].map((side) =>
      oval(60, 108, 'ice')
        .turn(side * 58)
        .at(side * 80, 14)
        .ink(),
    ),
    stroke('M-20 -84Q-26 -112 -44 -112M20 -84Q26 -112 44 -112', 7, 'coal').plain(),
    withFace(fill(BODY, 'yellow'), face, { width: 84, at: [0, 46] }).ink(),
    group(
      stroke(inked ? 'M-42 26H42M-56 70H56' : 'M-64 18Q0 28 64 18M-71 62Q0 76 71 62', 17, inked ? 'red' : 'coal'),
      fill('M-12 -14H12L7 0L13 56L0 72L-13 56L-7 0Z', inked ? 'red' : 'navy', 3),
    ).plain(),
  );

const butterfly = (face: Face) =>
  group(animal('butterfly', 178, { face }).ink(), draw('🎀', 66).at(0, 62), draw('💎', 40).at(0, -50));
const mosquito = (face: Face, hat: Art) =>
  group(animal('mosquito', 140, { face, pose: 'fly' }).ink(), hat.turn(-8).at(-32, 44));
const mosquitos = (face: Face) =>
  group(mosquito(face, draw('🎩', 46)).at(-44, 52), mosquito(face, draw('👒', 46)).at(36, -44));

const potato = (face: Face) =>
  withFace(
    melt(
      fill('M-78 18C-92 -52 -34 -86 18 -80C74 -74 96 -26 80 26C64 82 -60 90 -78 18Z', 'tan', 4),
      ...[
        [-54, 26],
        [50, -40],
        [-30, -54],
        [58, 22],
      ].map(([x, y]) => oval(13, 8, 'wood').at(x!, y!)),
    ),
    face,
    { width: 100 },
  ).ink();

/** The step on which the back row stands, with the name of the show: "cleanest of all". */
const riser = group(rect(470, 150, 'rose', 10), rect(490, 26, 'pink', 10).at(0, 72)).ink();
const title = word('爱干净大赛', 64, { colour: 'lemon' }).plain();

export const pictures = {
  stage: placeCard('stage', {}, riser.at(0, -60), title.at(0, -68), groundShadow(150).at(-120, -345)),
  ...states({ bee: bee('smile'), beeProud: bee('happy', true) }),
  ...states({ butterfly: butterfly('smug'), butterflyCross: butterfly('angry') }),
  ...states({ mosquitos: mosquitos('sly'), mosquitosCross: mosquitos('angry') }),
  /** A potato, in Chinese "earth bean". */
  ...states({
    shit: group(potato('smug'), draw('🎩', 88).turn(12).at(34, 92)),
    potatoCross: group(potato('angry'), draw('🎩', 88).turn(12).at(34, 92)),
  }),
  /** "Earth is my name, and I lose?" */
  surname: bubble('我姓土都没赢？', 'topRight'),
  /** "I only bring pollen!" */
  pollen: bubble('我只带了花粉！', 'left'),
  /** "Our feet never touch the ground!" */
  noFeet: bubble('我们脚不沾地！', 'left'),
  /** "I've had a bath!" */
  washed: bubble('我刚洗过澡！', 'right'),
  /** 干, "dry": "I'd have to stand on my head for that!" */
  headstand: bubble('我倒立了才是“土”！', 'middle'),
  /** "I'm wearing it!" */
  worn: bubble('“土”字穿在我身上！', 'middle'),
};
