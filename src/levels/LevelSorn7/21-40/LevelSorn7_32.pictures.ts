import {
  type Art,
  draw,
  type Face,
  group,
  hearts,
  moon,
  person,
  placeCard,
  states,
  sun,
  toyArrow,
  toyBow,
} from '#draw';

const bow = toyBow(150, { colour: 'bark' });
const archer = (face: Face, hold: Art) => person('archer', 340, { face, pose: 'wave', hold });
const fairy = (face: Face) => person('fairy', 320, { face, pose: 'give', hold: draw('🥮', 60) });

export const pictures = {
  hills: placeCard('hills', { colouring: 'evening', ground: 0.4 }),
  ...states({ boy: archer('smug', bow), archerPuzzled: archer('puzzled', bow), archerProud: archer('happy', bow) }),
  ...states({ girl: fairy('smile'), fairyShy: fairy('shy') }),
  heart: hearts(90),
  moon: moon(140, 'sleep'),
  sunlight: sun(264, 'sly'),
  sunHit: group(sun(264, 'dizzy'), toyArrow(130).turn(-60).at(25, -40)),
  arrow: toyArrow(130).turn(-62),
  cake: draw('🥮', 170),
};
