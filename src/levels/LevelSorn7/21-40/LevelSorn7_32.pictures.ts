import {
  type Art,
  draw,
  type Face,
  frame,
  group,
  hearts,
  melt,
  moon,
  oval,
  person,
  placeCard,
  states,
  sun,
  toyArrow,
  toyBow,
} from '#draw';

const bow = toyBow(150, { colour: 'bark' });
/** The bow is drawn, with an arrow on its string, and points up at the sun. */
const drawnBow = group(toyBow(150, { colour: 'bark', drawn: true }), toyArrow(130).at(86, 0)).turn(-58);
/** A mouthful is gone, which shows the filling. */
const bittenCake = group(
  draw('🥮', 170),
  melt(
    oval(44, 44, 'sand').at(-16, 20),
    oval(44, 44, 'sand').at(-24, -10),
    oval(44, 44, 'sand').at(4, -20),
    oval(44, 44, 'sand').at(8, 8),
  )
    .ink()
    .at(42, -24),
);
const archer = (face: Face, hold: Art) => person('archer', 340, { face, pose: 'wave', hold });
const fairy = (face: Face) => person('fairy', 320, { face, pose: 'give', hold: draw('🥮', 60) });

/** She has taken a large bite of the mooncake from the sky, and has crumbs all round her mouth. */
function feasting(): Art {
  const figure = person('fairy', 320, { face: 'chew', reach: { left: [-52, -28], right: [52, -28] } });
  const [x, y] = figure.spot('mouth');
  const crumbs = [
    [-32, 5, 7],
    [-25, -8, 6],
    [29, 9, 6],
    [25, -6, 7],
  ].map(([left, up, size]) =>
    oval(size!, size! - 1, 'amber')
      .ink('wood', 1.5)
      .at(x + left!, y + up!),
  );
  return group(
    figure.ink(),
    bittenCake
      .turn(-120)
      .scale(0.76)
      .at(x, y - 74),
    ...crumbs,
  );
}

export const pictures = {
  hills: placeCard('meadow', { colouring: 'evening', ground: 0.4 }),
  ...states({
    boy: archer('smug', bow),
    archerPuzzled: archer('puzzled', bow),
    archerAiming: archer('strain', drawnBow),
    archerProud: archer('happy', bow),
  }),
  ...states({ girl: fairy('smile'), fairyShy: fairy('shy'), fairyFeasting: feasting() }),
  heart: hearts(90),
  ...states({ moon: moon(140, 'sleep'), moonMunching: moon(140, 'chew') }),
  sunlight: sun(264, 'sly'),
  sunHit: frame(280, 490, toyArrow(130).turn(-78).at(-20, -72), sun(264, 'dizzy')),
  arrow: toyArrow(130).turn(-62),
  cake: draw('🥮', 170),
  cakeBitten: bittenCake,
};
