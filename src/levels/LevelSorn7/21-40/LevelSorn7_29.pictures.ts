import {
  animal,
  bowl,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  person,
  picnicCloth,
  placeCard,
  poly,
  rect,
  signpost,
  states,
  stroke,
  word,
} from '#draw';

const carton = (bulge: number) =>
  melt(
    fill(`M-52 -50Q${-52 - bulge} 20 -52 90H52Q${52 + bulge} 20 52 -50Z`, 'white'),
    fill('M-52 -50L-34 -92H34L52 -50Z', 'navy'),
    rect(72, 20, 'blue', 4).at(0, 98),
    rect(104, 34, 'blue').at(0, -66),
    word('牛奶', 36, { colour: 'navy' }).at(0, 0),
  );
const cow = (face: Face) => animal('cow', 210, { face });
const guest = (face: Face, pose: 'fold' | 'hips') => person('baby', 285, { face, pose });

export const pictures = {
  farm: placeCard('farm', { ground: 0.45 }, picnicCloth(490, 330).at(0, -270)),
  ...states({
    girl: cow('calm'),
    cowGiggling: cow('happy'),
    /** The carton takes her "rice bowl", which is her job: "That's my rice bowl!" */
    cowAlarmed: group(cow('shock').ink(), bubble('别抢我饭碗！', 'left').at(-20, 165)),
    /** "Can't you read?" */
    cowRefusing: group(cow('smug').ink(), bubble('不识字呀？', 'left').at(-48, 165)),
  }),
  ...states({ box: carton(0), boxBulging: carton(26) }),
  ...states({ guest: guest('bored', 'fold'), guestPouting: guest('pout', 'fold'), guestHappy: guest('happy', 'hips') }),
  /** "Freshly squeezed only!" */
  order: bubble('我只喝现挤的！', 'right'),
  /** "There's no opening!" */
  complaint: bubble('没有口子，挤不出来！', 'left'),
  /** The cow's sign: "Day off". */
  mark: signpost(110, 130, word('休息', 30)),
  /** She has turned it round: "Overtime". */
  markAtWork: signpost(110, 130, word('加班', 30, { colour: 'red' })),
  /** A drinking straw with a sharp end. */
  needle: melt(
    rect(18, 150, 'rose', 4),
    ...[-45, -5, 35].map((y) => rect(18, 16, 'white').at(0, y)),
    poly(
      [
        [-9, -74],
        [9, -74],
        [-9, -100],
      ],
      'rose',
    ),
  )
    .scale(1.2)
    .ink()
    .pad(28, 0),
  milk: stroke('M-66 -100Q-20 -190 40 -60Q60 0 66 110', 14, 'white').ink('blue', 4),
  nipple: draw('🍼', 105),
  bowl: bowl(130, 75),
};
