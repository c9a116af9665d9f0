import {
  bubble,
  dizzyStars,
  draw,
  fill,
  group,
  line,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  word,
} from '#draw';

const hiker = (options: PersonOptions) => person('worker', 330, { colour: 'green', ...options });
const bear = (options: PersonOptions) => person('bear', 410, options);

const pineCone = group(
  line(
    [
      [0, 40],
      [6, 62],
    ],
    9,
    'bark',
  ),
  fill('M0 -48C52 -48 50 20 0 56C-50 20 -52 -48 0 -48Z', 'tan'),
  stroke(
    'M-34 -26q11 20 23 0q11 20 22 0q12 20 23 0M-34 -2q11 20 23 0q11 20 22 0q12 20 23 0M-22 22q11 18 22 0q11 18 22 0',
    5,
    'bark',
  ),
);
/** "Sick note", with three lines of excuses. */
const sickNote = group(
  melt(rect(120, 140, 'paper', 6), word('病假条', 34).at(0, 42), stroke('M-40 0H40M-40 22H40M-40 44H10', 5, 'grey')),
).ink();

export const pictures = {
  forest: placeCard('forest', { ground: 0.4, colouring: 'autumn' }),
  ...states({
    bear: bear({ pose: 'cheer', face: 'angry' }),
    bearLaughing: bear({ pose: 'hips', face: 'happy' }),
    bearReading: bear({ pose: 'carry', face: 'puzzled', look: 'down', hold: sickNote }),
    bearPuzzled: bear({ pose: 'shrug', face: 'puzzled' }),
    bearFilming: bear({ pose: 'carry', face: 'happy', hold: draw('🎬', 130) }),
  }),
  ...states({
    man1: hiker({ pose: 'bow', face: 'scared' }),
    // One eye stays open, to see whether the bear believes it.
    man2: hiker({ pose: 'lie', face: 'wink' }).at(82, -34),
  }),
  stone: pineCone.turn(-25).ink().pad(8),
  ...states({
    sickNote: sickNote.turn(8),
    sickNoteStamped: group(
      sickNote,
      group(ring(66, 66, 6, 'red'), word('准', 40, { colour: 'red' }))
        .turn(-18)
        .at(20, -28)
        .plain(),
    ).turn(8),
  }),
  stars: dizzyStars(130),
  /** "Whoever stands, I chase!" */
  threat: bubble('站着的，一个别跑！', 'right'),
  /** "Are you tickling me?" */
  tickles: bubble('给我挠痒痒吗？', 'right'),
  /** "No bump on the head? Refused!" */
  noBump: bubble('头上没包，不批！', 'right'),
  /** "Down before I began?" */
  boring: bubble('我还没动手呢……', 'right'),
  /** "Cut! That's a take!" */
  cut: bubble('卡！这条过了！', 'right'),
  /** "Fall over for no reason? Who'd believe it!" */
  noExcuse: bubble('平白无故倒下\n也太假了吧！', 'left'),
  /** "The helmet stays on!" */
  helmetOn: bubble('安全帽\n可不能摘！', 'left'),
};
