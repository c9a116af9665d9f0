import {
  animal,
  bubble,
  bust,
  type Colour,
  draw,
  fill,
  foam,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  smoke,
  sparkles,
  states,
  steam,
  stroke,
  wearing,
  zzz,
} from '#draw';

const SMOKE = '#B9F0D5';

/** A towel wound round wet hair. */
const towel = melt(
  fill('M-37 -14C-46 -50 -18 -70 10 -64C44 -58 50 -36 37 -14Q0 -30 -37 -14Z', 'rose'),
  stroke('M-28 -24Q-10 -52 20 -57M-6 -26Q12 -38 34 -38', 4, 'crimson'),
  stroke('M-36 -16Q0 -32 36 -16', 12, 'pink'),
);

/** The genie, rubbed out of his bath. His tail of smoke ends at the spout. */
const genie = group(
  fill('M-84 -150C-92 -80 10 -90 -20 -50S-80 -30 -88 0C-50 -20 40 -20 64 -66S92 -110 84 -150Z', SMOKE).ink(),
  wearing({ spot: 'head', front: towel })(
    bust('uncle', 150, {
      skin: '#7FDDB8',
      clothes: 'robe',
      colour: 'white',
      second: 'blue',
      face: 'happy',
      pose: 'wide',
    }),
  )
    .ink()
    .pin('bottom', [0, 124]),
  foam(236).at(0, 124),
  animal('duck', 70, { colour: 'yellow' }).at(84, 180),
);

const slab = melt(
  fill('M-140 0L-156 130H156L136 0Z', 'stone', 14),
  rect(300, 26, 'lilac', 13),
  stroke('M-90 50L-50 64M30 84L90 70', 6, 'coal'),
);
/** An oil lamp with a long spout. */
const lamp = (body: Colour, trim: Colour, knob: Colour) =>
  melt(
    stroke('M85 -20C160 -60 170 40 80 36', 15, trim),
    fill('M-30 80Q10 66 4 40H36Q30 66 70 80Z', trim, 6),
    fill(
      'M-150 -52Q-120 -56 -96 -36Q-70 -18 -40 -30H84Q118 -10 96 28Q74 58 20 58Q-50 58 -84 18Q-110 -26 -150 -52Z',
      body,
      6,
    ),
    fill('M-26 -32Q20 -92 68 -32Z', trim, 6),
    oval(24, 24, knob).at(21, 72),
    stroke('M-40 4Q20 26 84 2', 7, trim),
    stroke('M-46 26Q-24 42 0 44', 6, 'paper'),
  );

export const pictures = {
  cave: placeCard('cave', { ground: 0.36 }, slab.scale(0.9).at(82, -132)),
  ...states({ lampTarnished: lamp('stone', 'grey', 'tan'), light: lamp('gold', 'amber', 'red') }),
  ...states({
    curryPot: group(lamp('gold', 'amber', 'red').ink(), sparkles(80).at(70, 80)).scale(0.9),
    curryPours: group(
      stroke('M-140 -44Q-152 -30 -152 0V236', 18, 'orange').ink(),
      lamp('gold', 'amber', 'red').ink(),
      steam(60).at(20, 100),
    ).scale(0.9),
  }),
  dust: group(
    oval(62, 30, 'grey').at(-38, 4),
    oval(44, 34, 'grey').at(38, -10),
    oval(40, 20, 'grey').at(-2, -28),
    oval(26, 16, 'grey').at(20, 40),
  )
    .fade(0.7)
    .plain(),
  man: genie,
  wisp: smoke(130, { colour: SMOKE }),
  bat: draw('🦇', 110),
  snore: zzz(90),
  ...states({
    monkey: person('monkey', 250, { face: 'puzzled', pose: 'think' }),
    monkeyStartled: person('monkey', 250, { face: 'shock', pose: 'coverMouth' }),
    monkeyAmazed: person('monkey', 250, { face: 'wow', pose: 'cheer' }),
    monkeyFed: person('monkey', 250, { face: 'yum', pose: 'give', hold: draw('🍛', 84) }),
    /** The sponge is his. */
    monkeyHired: person('monkey', 250, { face: 'shock', hold: draw('🧽', 84) }),
  }),
  /** "This one's full of curry!" */
  curry: bubble('这壶里装的\n是咖喱！', 'left'),
  /** The genie in the old lamp: "Smells good! Who's having curry?" */
  smell: bubble('好香！谁在\n吃咖喱？', 'left'),
  /** "Stop knocking, nobody's home!" */
  refusal: bubble('别敲了，家里没人！', 'left'),
  /** "Don't stop, I was nearly out!" */
  plea: bubble('别松手呀，\n差点就出来了！', 'left'),
  /** "My turn to wish: scrub my back!" */
  wish: bubble('我先许愿：\n帮我搓背！', 'right'),
};
