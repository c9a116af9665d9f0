import { bubble, draw, type Face, group, melt, person, placeCard, rect, states, stroke } from '#draw';

const HEIGHT = 400;
/** It has been in the parcel, and is thirsty too. */
const cat = person('cat', 190, { face: 'yum', only: 'head' }).centre().at(0, -18);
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
  ...states({ man: man('yum'), manSlurping: man('kiss', cat), manPuzzled: man('puzzled') }),
  ...states({ girl: woman('smile'), womanWorried: woman('worry'), womanGlad: woman('happy') }),
  /** "My hands are full!" */
  mouth: bubble('腾不出手呀！', 'left'),
  straw1: straw(110).pad(0, 14),
  straw2: straw(290).pad(0, 14),
  straw2Looped: loopedStraw,
  tooShort: bubble('够不着！', 'left'),
  /** "Imported, and my treat!" */
  menu: bubble('进口奶茶，\n请你喝！', 'middle'),
  /** "You'll spill it!" */
  careful: bubble('太满了，\n要洒啦！', 'middle'),
  /** "Now it's really in the mouth!" */
  drunk: bubble('这下真的\n进口啦！', 'middle'),
};
