import { bubble, draw, type Face, group, melt, oval, person, placeCard, states, steps, stroke } from '#draw';

const HEIGHT = 400;
/** It has been in the parcel, and is thirsty too. */
const cat = person('cat', 190, { face: 'yum', only: 'head' }).centre().at(0, -18);
const disappointedCat = person('cat', 190, { face: 'worry', only: 'head' }).centre().at(0, -18);
/** He carries her parcels, piled up to his chin. */
const man = (face: Face, onTop = draw('🎁', 74)) =>
  group(
    person('uncle', HEIGHT, {
      face,
      clothes: 'jumper',
      colour: 'teal',
      reach: { left: [-66, -60], right: [66, -60] },
    }).ink(),
    draw('📦', 118).ink().at(0, -62),
    onTop.ink().at(4, 6),
  );
/** She holds out a cup of tea to him. */
const woman = (face: Face) =>
  group(person('lady', HEIGHT, { face, reach: { left: [-70, 6] } }).ink(), draw('🧋', 100).ink().at(-66, 26));
/** A striped drinking straw with a bend near its right end, which is open. */
const straw = (length: number) => {
  const end = length / 2;
  const bend = end - 34;
  return group(
    melt(
      stroke(`M${-end} 8H${bend}L${end} -20`, 18, 'white'),
      ...steps(-end + 16, bend - 8, 26).map((x) => stroke(`M${x - 5} 16L${x + 5} 0`, 9, 'red')),
      stroke(`M${bend - 3} 0V16M${bend + 5} -4L${bend + 10} 11`, 3, 'stone'),
    ).ink(),
    oval(9, 18, 'ink').turn(-35).plain().at(end, 20),
  );
};

/** The long straw with a loop in it, from his mouth on the left down into her cup on the right. */
const LOOP_PIECES = 24;
const loopPoint = (piece: number) => {
  const turn = (2 * Math.PI * piece) / LOOP_PIECES;
  const x = 155 * (piece / LOOP_PIECES - 0.5) + 62 * Math.sin(turn);
  const dip = 7 * Math.max(0, piece - LOOP_PIECES + 4);
  return `${x.toFixed(1)} ${(45 * (Math.cos(turn) - 1) + dip).toFixed(1)}`;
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
    manSlurping: man('kiss', cat),
    manPuzzled: man('puzzled'),
    manSharing: man('kiss', disappointedCat),
  }),
  ...states({ girl: woman('smile'), womanWorried: woman('worry'), womanGlad: woman('happy') }),
  /** "My hands are full!" */
  mouth: bubble('腾不出手呀！', 'left'),
  straw1: straw(110).pad(0, 14),
  straw2: straw(290).pad(0, 14),
  straw2Looped: loopedStraw,
  tooShort: bubble('够不着！', 'left'),
  /** "Imported, and my treat!" */
  menu: bubble('进口奶茶，\n请你喝！', 'middle'),
  /** "It spills when it's carried: sip it!" */
  careful: bubble('一端就洒，\n得吸着喝！', 'middle'),
  /** "The cat's is a bit too short!" */
  catToo: bubble('小猫那根\n短了一截！', 'middle'),
  /** "Now it's really in the mouth!" */
  drunk: bubble('这下真的\n进口啦！', 'middle'),
};
