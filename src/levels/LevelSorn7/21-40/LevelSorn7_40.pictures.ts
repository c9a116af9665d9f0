import {
  bubble,
  burst,
  draw,
  type Face,
  glow,
  group,
  moon,
  oval,
  person,
  placeCard,
  states,
  sun,
  toyArrow,
  toyBow,
} from '#draw';

/** One hand holds the bow, the other its string. */
const archer = (face: Face) =>
  person('archer', 330, { face, pose: 'side', reach: { right: [128, 103], left: [89, 64] } });

export const pictures = {
  ...states({
    desert: placeCard('desert', { ground: 0.44 }),
    desertNight: placeCard('desert', { ground: 0.44, colouring: 'night' }),
  }),
  ...states({
    sun: sun(90, 'happy'),
    sunNervous: sun(90, 'scared'),
    sunLaughing: sun(90, 'sly'),
    sunHit: sun(90, 'dizzy'),
    /** On the dark sand, with a red nose from the arrow. */
    sunSulking: group(glow(140), sun(108, 'pout').ink(), oval(17, 15, 'red').ink().at(0, -3)),
  }),
  ...states({
    boy: archer('strain'),
    archerHot: archer('hot'),
    archerPuzzled: archer('puzzled'),
    archerRelieved: archer('happy'),
  }),
  /** The hand that holds the bow, in front of the arrows. */
  hand: draw('✊', 44),
  /** "The bow is full!" */
  fullBow: bubble('满弓！', 'middle'),
  bow: toyBow(170, { drawn: true }),
  arrow: toyArrow(150).ink().pad(0, 10),
  /** What flashes at the bow when the arrows fly. */
  fire: burst(150, { colour: 'yellow' }),
  ...states({
    girl1: person('fairy', 230, { face: 'hot' }),
    fairyHappy: person('fairy', 230, { face: 'happy' }),
    girl2: person('fairy', 230, { face: 'wow', reach: { left: [-14, 112], right: [14, 112] } }),
  }),
  ...states({
    moon: moon(150, 'happy'),
    moonWithFairy: group(moon(150, 'happy'), person('fairy', 110, { face: 'happy', pose: 'wave' }).at(30, 90)),
  }),
};
