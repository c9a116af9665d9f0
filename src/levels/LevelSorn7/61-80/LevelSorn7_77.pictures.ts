import { bubble, draw, type Face, group, melt, type Pose, person, placeCard, rect, states, stroke } from '#draw';

const HEIGHT = 400;
const man = (face: Face, pose: Pose = 'back') => person('uncle', HEIGHT, { face, pose });
/** She sips her tea, with the cup at her mouth. */
const woman = (face: Face) =>
  group(person('lady', HEIGHT, { face, reach: { left: [-34, 26] } }).ink(), draw('🧋', 100).ink().at(-44, 30));
const straw = (length: number) =>
  group(
    rect(length, 18, 'white', 9),
    ...Array.from({ length: Math.floor(length / 34) }, (_, i) =>
      rect(12, 14, 'red')
        .plain()
        .at(34 * i - length / 2 + 26, 0),
    ),
  );

/** The long straw with a loop in it, from his mouth on the left into her cup on the right, 180 units apart. */
const LOOP_PIECES = 24;
const loopPoint = (piece: number) => {
  const turn = (2 * Math.PI * piece) / LOOP_PIECES;
  const x = 180 * (piece / LOOP_PIECES - 0.5) + 62 * Math.sin(turn);
  return `${x.toFixed(1)} ${(45 * (Math.cos(turn) - 1)).toFixed(1)}`;
};
const loopedStraw = melt(
  ...Array.from({ length: LOOP_PIECES }, (_, i) =>
    stroke(`M${loopPoint(i)}L${loopPoint(i + 1)}`, 15, i % 2 ? 'red' : 'white'),
  ),
);

export const pictures = {
  cafe: placeCard('restaurant', { ground: 0.36, colouring: 'cream' }),
  ...states({
    man: man('yum'),
    manSlurping: man('kiss'),
    manHappy: man('happy', 'cheer'),
    manPuzzled: man('puzzled'),
  }),
  ...states({ girl: woman('chew'), womanShocked: woman('shock') }),
  /** "Slurp!" */
  mouth: bubble('吸溜～', 'left'),
  straw1: straw(110).pad(0, 14),
  straw2: straw(290).pad(0, 14),
  straw2Looped: loopedStraw,
  tooShort: bubble('够不着！', 'left'),
  menu: bubble('进口奶茶，真香！', 'right'),
  /** "The cup is mine!" */
  mine: bubble('杯子不给！', 'right'),
};
