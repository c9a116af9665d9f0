import {
  type Art,
  draw,
  type Face,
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
const archer = (face: Face, hold: Art) => person('archer', 340, { face, pose: 'wave', hold });
const fairy = (face: Face) => person('fairy', 320, { face, pose: 'give', hold: draw('🥮', 60) });

export const pictures = {
  hills: placeCard('hills', { colouring: 'evening', ground: 0.4 }),
  ...states({
    boy: archer('smug', bow),
    archerPuzzled: archer('puzzled', bow),
    archerAiming: archer('strain', drawnBow),
    archerProud: archer('happy', bow),
  }),
  ...states({ girl: fairy('smile'), fairyShy: fairy('shy') }),
  heart: hearts(90),
  ...states({ moon: moon(140, 'sleep'), moonMunching: moon(140, 'chew') }),
  sunlight: sun(264, 'sly'),
  sunHit: group(sun(264, 'dizzy'), toyArrow(130).turn(-60).at(25, -40)),
  arrow: toyArrow(130).turn(-62),
  cake: draw('🥮', 170),
  /** A mouthful is gone, which shows the filling. */
  cakeBitten: group(
    draw('🥮', 170),
    melt(
      oval(44, 44, 'sand').at(-16, 20),
      oval(44, 44, 'sand').at(-24, -10),
      oval(44, 44, 'sand').at(4, -20),
      oval(44, 44, 'sand').at(8, 8),
    )
      .ink()
      .at(42, -24),
  ),
};
