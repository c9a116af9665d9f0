import {
  animal,
  bubble,
  card,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  place,
  rect,
  stroke,
  withFace,
  word,
} from '#draw';

const FUR = '#EDB04E';
/** The darker band across a weasel's eyes. */
const MASK = '#C98A3A';

/** A weasel that sits up: long and slim, with small round ears, a pale throat and a bushy tail. */
const weasel = (face: Face) =>
  group(
    stroke('M14 58Q40 56 32 22', 15, FUR).ink(),
    melt(
      fill('M-15 -10Q-28 60 -22 70H22Q28 60 15 -10Z', FUR, 4),
      fill('M-8 -6Q-14 50 -9 60H9Q14 50 8 -6Z', 'paper', 3),
    ).ink(),
    melt(...[-10, 10].map((x) => stroke(`M${x} 22V40`, 10, FUR))).ink(),
    melt(...[-21, 21].map((x) => oval(17, 16, FUR).at(x, 47))).ink(),
    withFace(
      melt(
        fill('M-27 -16Q-26 -32 0 -32T27 -16Q16 26 0 28T-27 -16Z', FUR),
        oval(50, 20, MASK).at(0, 7),
        oval(26, 24, 'paper').at(0, -14),
      ),
      face,
      { width: 44 },
    ).at(0, 24),
  );

/** The cage: the weasels sit upstairs, and downstairs two bars are bent apart on the right. */
const cage = (...faces: readonly Face[]) =>
  group(
    rect(400, 290, 'paper', 10).plain().fade(0.6),
    ...[-198, -118, -42, 34, 110].map((x) => rect(5, 290, 'stone').plain().at(x, 0)),
    stroke('M160 -145V50Q126 100 160 145M198 -145V50Q226 100 198 145', 6, 'stone').plain(),
    ...faces.map((face, i) => weasel(face).at(76 * i - 155, 62)),
    ...[-145, -10, 145].map((y) => rect(416, 16, 'wood', 6).at(0, y)),
  );

const footprint = stroke('M-6 0H13M0 0L10 -9M0 0L10 9', 2.5, 'wood').plain().turn(50);
const chick = (face: Face) => animal('chick', 72, { face, pose: 'fly' }).ink();

export const pictures = {
  farm: card(
    frame(
      510,
      540,
      place('farm', 510, 540, { ground: 0.5, colouring: 'morning' }),
      ...[0, 1, 2].map((i) => footprint.at(160 + 22 * i, -175 - 28 * i)),
    ),
  ),
  cageCovered: cage('sleep', 'yawn', 'sleep', 'sleep', 'sleep'),
  /** They don't look downstairs yet. */
  cageGrumbling: cage('yawn', 'bored', 'sick', 'yawn', 'bored'),
  cageRevealed: cage('cry', 'shock', 'angry', 'puzzled', 'sad'),
  cloth: group(
    fill(
      'M-205 -65H205Q210 -30 206 0Q186 20 180 62Q110 76 50 62Q0 76 -45 62Q-90 76 -130 62Q-170 76 -208 62Z',
      'rose',
      6,
    ),
    word('昨晚入笼时：\n10个头，30条腿', 36, { colour: 'white' }).at(-25, 0),
  ),
  chicks: group(...(['happy', 'wink', 'smug', 'happy', 'yum'] as const).map((face, i) => chick(face).at(84 * i, 0))),
  /** The last chick sticks its tongue out: "Nya-nya!" */
  taunt: bubble('略略略～', 'right'),
  outcry: bubble('鸡呢？！', 'middle'),
};
