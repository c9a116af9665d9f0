import {
  box,
  bubble,
  coin,
  draw,
  fill,
  group,
  lamp,
  magnifier,
  person,
  placeCard,
  rect,
  shelf,
  states,
  stink,
  stroke,
  torch,
  wardrobe,
} from '#draw';

/** A clothes-peg, for a nose. */
const peg = group(
  ...[-1, 1].map((side) =>
    rect(9, 30, 'orange', 4)
      .turn(side * 10)
      .at(side * 6, 0),
  ),
  rect(20, 6, 'silver', 3),
).ink();
const holder = person('lady', 360, { pose: 'give', face: 'happy', hold: draw('🧦', 120) });

const COLUMNS = [-155, 0, 155];

export const pictures = {
  room: placeCard('room', { colouring: 'blue', ground: 0.45 }, shelf(220).at(-135, 190)),
  wardrobe: wardrobe(200, { open: true, colour: 'plum' }),
  ...states({
    sister: person('girl', 180, { pose: 'coverMouth', face: 'sick' }),
    sisterGlad: person('girl', 180, { pose: 'cheer', face: 'love' }),
  }),
  ...states({
    girl: person('lady', 360, { pose: 'shrug', face: 'sick' }),
    girlRelieved: group(holder.ink(), peg.at(...holder.spot('nose')).at(0, 6)),
  }),
  /** "It wasn't me!", "This tape is hard to peel …" and "Nor me! I'm only hiding here." */
  notMe: bubble('不是我！'),
  /** The skunk: "It really wasn't me this time!" */
  notThisTime: bubble('这回真不是我！', 'middle'),
  /** "Too dark in there!" */
  tooDark: bubble('里面太黑，看不清'),
  /** The sister: "There's my sock!" */
  mySock: bubble('我的袜子！', 'right'),
  notMeEither: bubble('也不是我，我在躲猫猫', 'right'),
  ...states({
    box: box(150),
    /** Whose tail may that be? */
    boxWithTail: group(
      group(
        fill('M-18 0C-60 -40 -52 -104 2 -106C54 -106 62 -56 34 -44C50 -74 2 -84 4 -46C6 -22 20 -10 18 0Z', 'coal', 5),
        stroke('M-6 -14C-34 -50 -22 -88 8 -88', 13, 'white').plain(),
      ).at(10, 58),
      box(150).ink(),
    ),
    boxOfCaps: box(150, { open: true, content: draw('🧢', 76) }),
    boxOfSkunk: box(150, { open: true, content: draw('🦨', 120).at(0, 24) }),
    boxOfToys: box(150, { open: true, content: draw('🧸', 90) }),
  }),
  /** What the magnifier shows in the three boxes. */
  contents: group(
    ...COLUMNS.map((x) => rect(150, 130, '#6B4A3B', 8).at(x, 0)),
    draw('📚', 70).at(140, -15),
    draw('🧸', 66).at(200, -15),
    draw('🦨', 84).at(-30, 0),
    draw('🧢', 54).at(-205, 10),
  ),
  money: coin(50),
  /** A smelly sock. */
  shit: group(stink(44).at(0, 40), draw('🧦', 66)),
  lamp_1: torch(120, { on: true }),
  lamp_2: lamp(110),
  glass: magnifier(165),
};
