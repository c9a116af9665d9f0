import {
  bubble,
  card,
  type Face,
  fill,
  flame,
  group,
  oval,
  panel,
  person,
  place,
  rect,
  states,
  stroke,
  word,
  zzz,
} from '#draw';

const grandpa = (face: Face) => person('grandpa', 310, { face, pose: face === 'smug' ? 'back' : 'shrug' });

/** A character without the level stroke that the old man becomes. */
const unfinished = (path: string) => stroke(path, 17, 'red').plain();

/** A large paper lantern, its paper on the origin. */
const riddleLantern = group(
  stroke('M0 -100V-60M-10 60V96M0 60V102M10 60V96', 6, 'gold'),
  oval(142, 126, 'paper'),
  rect(64, 16, 'red', 5).at(0, 62),
  rect(64, 16, 'red', 5).at(0, -62),
).ink();

export const pictures = {
  /** A lantern festival, where riddles hang on the lanterns. */
  festival: card(
    group(
      place('village', 510, 596, { ground: 0.34, colouring: 'night' }),
      ...[-160, 0, 160].map((x) => riddleLantern.at(x, x ? 168 : 153)),
    ),
  ),
  /** A sky lantern: a paper bag over a small flame. */
  skyLantern: group(
    flame(34).at(0, -68),
    fill('M-40 56C-64 20 -58 -30 -44 -66H44C58 -30 64 20 40 56Q0 72 -40 56Z', 'lemon', 6),
  )
    .ink()
    .hovering(),
  eight: word('八', 92, { colour: 'blue' }),
  ten: word('十', 92, { colour: 'green' }),
  bar: rect(80, 12, 'red', 6).plain(),
  // A square from a copybook.
  square: group(panel(250, 250, 'white', 16), stroke('M-114 0H114M0 -114V114', 3, 'blush', { dash: [10, 10] })),
  ...states({ grandpa: grandpa('smug'), grandpaPuzzled: grandpa('puzzled') }),
  ...states({
    grandpaLying: person('grandpa', 220, { face: 'happy', pose: 'lie' }).centre().hovering(),
    grandpaAsleep: group(
      person('grandpa', 220, { face: 'sleep', pose: 'lie' }).centre().hovering().ink(),
      zzz(76).at(64, 48),
    ),
  }),
  ...states({
    ping: unfinished('M-56 -44L-34 -10M56 -44L34 -10M-104 22H104M0 -74V108'),
    ben: unfinished('M-90 -48H90M0 -96V108M-4 -46Q-30 10 -96 44M4 -46Q30 10 96 44'),
    wei: unfinished('M-102 0H102M0 -104V108M-4 4Q-30 60 -96 94M4 4Q30 60 96 94'),
    mo: unfinished('M-62 0H62M0 -104V108M-4 4Q-30 60 -96 94M4 4Q30 60 96 94'),
    ban: unfinished('M-56 -100L-34 -64M56 -100L34 -64M-74 -36H74M0 -108V108'),
  }),
  /** "Not my age: one character!" */
  notMyAge: bubble('猜字，不是猜我几岁！', 'right'),
  /** "The eighty is there. One more stroke!" */
  oneMore: bubble('八十有了，还差一横！', 'right'),
  /** "I'm eighty, and lying down I'm a stroke!" */
  myStroke: bubble('我八十，躺下就是一横！', 'right'),
};
