import {
  type AnimalOptions,
  type Art,
  animal,
  bubble,
  bucket,
  type Face,
  flame,
  groundShadow,
  group,
  lantern,
  oval,
  placeCard,
  plate,
  poly,
  rect,
  smoke,
  states,
  steam,
  stroke,
} from '#draw';

const cat = (face: Face) => animal('cat', 320, { pose: 'sit', face, colour: 'silver', second: 'grey' });

/** The fish on its skewer. */
const skewered = (look: AnimalOptions, ...marks: readonly Art[]) =>
  group(stroke('M-88 0H96', 7, 'tan').ink(), animal('fish', 100, look).centre(), ...marks);

const stripes = stroke('M-4 -20L-12 20M12 -18L4 22M26 -12L20 16', 5, 'bark').plain();

/** What the cat leaves: the skewer, a head and bones. */
const bones = group(
  stroke('M-88 0H96', 7, 'tan').ink(),
  group(
    stroke('M-30 0H58', 8, 'white'),
    ...[-8, 14, 36].map((x) => stroke(`M${x} -20V20`, 7, 'white')),
    oval(54, 48, 'white').at(-46, 0),
    poly(
      [
        [52, 0],
        [80, 24],
        [80, -24],
      ],
      'white',
      4,
    ),
  ).ink(),
  oval(10, 10, 'ink').plain().at(-52, 6),
);

const grill = group(
  stroke('M-90 0L-104 98M90 0L104 98', 12, 'stone'),
  rect(236, 62, 'coal', 12),
  rect(212, 14, 'orange', 7).at(0, 10),
  rect(252, 12, 'silver', 6).at(0, 32),
)
  .scale(0.9)
  .ink()
  .at(-128, -268);

export const pictures = {
  /** A night market: lanterns over a grill on four legs. */
  market: placeCard(
    'night',
    { ground: 0.5, colouring: 'night' },
    stroke('M-255 -374Q0 -320 255 -374', 5, 'bark').plain(),
    ...[-200, -100, 0, 100, 200].map((x, i) =>
      lantern(96, i % 2 ? 'amber' : 'red').at(x, 360 - (1 - (x / 255) ** 2) * 27),
    ),
    groundShadow(240).at(-128, -368),
    grill,
    plate(220, 96).at(130, -312),
  ),
  ...states({
    cat: cat('smile'),
    catSick: cat('sick'),
    catEager: cat('love'),
    catCrying: cat('cry'),
    catFed: cat('happy'),
  }),
  fire: group(...[-68, 0, 68].map((x) => flame(x === 0 ? 118 : 92, { wild: x === 0 }).at(x, 0))).pad(0, 30),
  bucket: bucket(130, { level: 0.9 }),
  ...states({
    fish1: skewered({ colour: 'cyan', second: 'sea', face: 'sleep' }),
    fish2: skewered({ colour: 'amber', second: 'orange', face: 'sleep' }, stripes, steam(44).at(0, 60)),
    fishBones: bones,
    fish3: skewered({ colour: 'coal', second: 'stone', face: 'sleep' }, smoke(54, { colour: 'grey' }).at(0, 60)),
  }),
  /** "Yuck, it's still raw!" */
  stillRaw: bubble('呸，还是生的！', 'right'),
  /** "Keep that water away!" */
  noBath: bubble('快把水拿开！', 'right'),
  /** "That smells good!" */
  ready: bubble('好香！快给我！', 'right'),
  /** "It's about to burn!" */
  hurry: bubble('要糊了，快拿！', 'right'),
  smoke: smoke(90, { colour: 'grey' }),
  /** "Too slow: it's charcoal!" */
  charcoal: bubble('太慢，烤焦了！', 'right'),
  /** Two cats of the neighbourhood have found the goldfish in the bucket. */
  queue: group(
    animal('cat', 150, { pose: 'sit', face: 'yum', colour: 'amber' }).ink().at(-78, 45),
    animal('cat', 150, { pose: 'sit', face: 'love', colour: 'coal' }).ink().at(78, 45),
    bucket(100, {
      level: 0.9,
      content: animal('fish', 74, { face: 'shock', colour: 'orange', second: 'gold' }).turn(55),
    })
      .ink()
      .at(0, -20),
  ),
  /** The goldfish: "I'm a pet!" */
  pet: bubble('我是宠物！', 'middle'),
  /** "Five stars, meow!" */
  purr: bubble('五星好评，喵！', 'right'),
};
