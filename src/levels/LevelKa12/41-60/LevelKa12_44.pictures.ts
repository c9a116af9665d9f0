import {
  bubble,
  bust,
  card,
  confetti,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  pair,
  person,
  place,
  rect,
  ring,
  row,
  shootingStar,
  sparkles,
  states,
  steam,
  steps,
  table,
  wheel,
  withFace,
} from '#draw';

const couple = (face: Face) => pair('dad', 'lady', 330, { left: { face }, right: { face } });
const star = shootingStar(190);
/** One page of the explosion: the shot bursts into a shower of confetti. */
const burst = (scale: number) => frame(420, 300, group(confetti(160, 112), sparkles(80).plain()).centre().scale(scale));

export const pictures = {
  customIcon: row([bust('dad', 54), bust('lady', 54), bust('uncle', 54)], 16),
  /** Hills at night. The tracks of two wheels lead away to the left. */
  bg: card(
    group(
      place('hills', 2600, 820, { ground: 0.5, colouring: 'night' }),
      ...[-300, -340].map((y) => rect(1100, 7, 'navy', 3).plain().fade(0.5).at(-490, y)),
    ).crop(2600, 820),
  ),
  couple: couple('love'),
  /** Their faces alone, to lie on the couple 90 units above its middle. */
  couplePuzzled: puzzledFaces(),
  ...states({
    man: person('uncle', 310, { face: 'bored', hold: '🥢' }),
    manPicking: person('uncle', 310, { face: 'yum', hold: draw('🥢', 96).turn(30), reach: { right: [52, 30] } }),
  }),
  /** What the couple says: "Huh? Where has it gone?" and "One more wish!" */
  doubt: bubble('咦？星星呢？', 'middle'),
  /** The star: "I want hotpot, too!" */
  hungryStar: bubble('我也想吃火锅！', 'middle'),
  /** The hungry friend: "Another pair of chopsticks!" */
  welcome: bubble('来，加双筷子！', 'middle'),
  hotpot: hotpot(),
  wish: bubble('再许一个愿！', 'middle'),
  /** The hungry friend, about the cannon: "Too heavy. Push it over to me!" */
  tooHeavy: bubble('太沉了，推过来给我', 'right'),
  /** The confetti cannon, and a broken one that nothing shows. */
  artillery_2: cannon(),
  artillery_1: cannon().grey().scale(0.2),
  fire: frame(420, 300, withFace(oval(104, 104, 'gold').ink(), 'happy')),
  explode_1: burst(0.9),
  explode_2: burst(1),
  explode_3: burst(1.1),
  explode_4: burst(1.2),
  ...states({
    shootingstart: star,
    starFalling: withFace(draw('⭐', 120), 'yum', { width: 64 }).ink(),
    starEating: group(withFace(draw('⭐', 120), 'happy', { width: 64 }).ink(), draw('🥢', 80).turn(-60).at(-62, -8)),
    starCheeky: group(star, withFace(oval(70, 70, 'yellow'), 'smug').at(55, -38)),
  }),
};

function puzzledFaces() {
  const { left, right, top, bottom } = couple('love').ink().box;
  return couple('puzzled')
    .ink()
    .crop(260, 90, (left + right) / 2, (top + bottom) / 2 + 90)
    .endsAt();
}

/** A pot on its table, with room for a guest on the right. */
function hotpot() {
  return group(
    table(310, 80, 'wood').at(0, -62),
    steam(60).at(-50, 62),
    melt(
      ...[-98, 98].map((x) => ring(34, 34, 9, 'bark').at(x, 14)),
      fill('M-100 -34H100Q96 30 50 32H-50Q-96 30 -100 -34Z', 'crimson'),
      rect(212, 16, 'gold', 8).at(0, 32),
    )
      .ink()
      .scale(0.85)
      .at(-50, -4),
  );
}

function cannon() {
  return group(
    group(
      rect(190, 84, 'red', 30),
      rect(26, 104, 'gold', 10).at(92, 0),
      ...steps(-60, 60, 40).map((x) => oval(20, 20, 'yellow').at(x, 0)),
    ).turn(-32),
    wheel(104).at(-20, -60),
  ).centre();
}
