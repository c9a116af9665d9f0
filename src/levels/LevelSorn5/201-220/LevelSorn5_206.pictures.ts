import {
  banknote,
  bubble,
  bust,
  draw,
  type Face,
  fill,
  group,
  openHand,
  person,
  place,
  placeCard,
  poly,
  portrait,
  rect,
  speedLines,
  states,
  table,
  window,
} from '#draw';

const man = (face: Face, pose: 'coverEars' | 'shrug' | 'cheer') => person('dad', 400, { face, pose });
const storm = place('hills', 300, 300, { colouring: 'evening' });

/** One side of an open window, which stands into the room. */
const casement = poly(
  [
    [0, 95],
    [0, -95],
    [-46, -120],
    [-46, 112],
  ],
  'ice',
  4,
);

export const pictures = {
  room: placeCard('room', { colouring: 'pink' }),
  ...states({
    windowSpr: group(
      rect(170, 200, 'white', 8).ink(),
      storm.crop(146, 176).plain(),
      draw('🍃', 70).at(0, 0),
      casement.at(-82, 0),
      casement.flip().at(82, 0),
    ),
    windowShut: window(170, 200, storm),
  }),
  frame: portrait(120, 140, { content: bust('mum', 86, { face: 'smile' }).at(0, -8) }),
  ...states({
    girl: person('mum', 380, { face: 'puzzled', pose: 'hips' }),
    /** With a stone in a bow, to lay on papers. */
    wifeGiving: person('mum', 380, { face: 'happy', hold: group(draw('🪨', 110), draw('🎀', 70).at(0, 26)) }).flip(),
  }),
  ...states({ man: man('worry', 'coverEars'), manCaught: man('shock', 'shrug'), manRelieved: man('happy', 'cheer') }),
  /**
   * "The window won't stay shut!", "The frame is nailed on!", "My hands tremble, you do it!" and "Let go, and it
   * flies!"
   */
  ...states({
    wontShut: bubble('窗户关不住呀！', 'left'),
    nailedOn: bubble('相框钉牢了呀！', 'left'),
    trembling: bubble('我手抖，你来！', 'left'),
    flying: bubble('一松手又飞啦！', 'left'),
    /** "A present for you: a paperweight!" */
    present: bubble('送你个镇纸！', 'middle'),
  }),
  /** A table with a cloth, behind which he stands. */
  table: group(
    table(460, 200),
    fill(
      'M-224 -92H224L230 34Q202 54 172 34Q144 54 115 34Q87 54 58 34Q29 54 0 34Q-29 54 -58 34Q-87 54 -115 34Q-144 54 -172 34Q-202 54 -230 34Z',
      'ice',
      4,
    ).ink(),
  ),
  /** The player's hand, with one finger on the money. */
  hand: openHand(230, { folded: ['thumb', 'middle', 'ring', 'little'] }),
  money: group(
    banknote(180, 100).turn(-14).at(-16, 12),
    banknote(180, 100).turn(9).at(14, 10),
    banknote(180, 100).turn(-3),
  ),
  wind: speedLines(260, 80),
};
