import {
  type Art,
  bubble,
  bust,
  card,
  confetti,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  pair,
  person,
  place,
  rect,
  row,
  shootingStar,
  sparkles,
  states,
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
  customIcon: row([bust('dad', 70), bust('lady', 70), bust('uncle', 70)], 20),
  /** Hills at night. The tracks of two wheels lead away to the left. */
  bg: card(
    group(
      place('hills', 2600, 820, { ground: 0.5, colouring: 'night' }),
      ...[-300, -340].map((y) => rect(900, 7, 'navy', 3).plain().fade(0.5).at(-560, y)),
    ).crop(2600, 820),
  ),
  couple: couple('love'),
  /** Their faces alone, to lie on the couple 90 units above its middle. */
  couplePuzzled: faces('puzzled'),
  coupleHungry: faces('yum'),
  ...states({
    man: person('uncle', 310, { face: 'bored', hold: '🥢' }),
    manPleased: person('uncle', 310, { face: 'happy', pose: 'cheer' }),
  }),
  /** What the couple says: "Huh? Where has it gone?" and "One more wish!" */
  doubt: bubble('咦？星星呢？', 'middle'),
  /** The star in the hotpot: "I'm hungry too!" */
  hungryStar: bubble('我也想吃火锅！', 'middle'),
  ...states({ hotpot: hotpot(), hotpotJoined: hotpot(fallenStar('yum').turn(12).at(0, 78)) }),
  wish: bubble('再许一个愿！', 'middle'),
  /** The hungry friend, about the cannon: "Too heavy. Push it over to me!" */
  tooHeavy: bubble('太沉了，推过来给我', 'right'),
  /** The confetti cannon, and a broken one that nothing shows. */
  artillery_2: cannon(),
  artillery_1: cannon().grey().scale(0.5),
  fire: frame(420, 300, withFace(oval(104, 104, 'gold').ink(), 'happy')),
  explode_1: burst(1.5),
  explode_2: burst(1.8),
  explode_3: burst(2.1),
  explode_4: burst(2.3),
  ...states({
    shootingstart: star,
    starFalling: fallenStar('shock'),
    starCheeky: group(star, withFace(oval(70, 70, 'yellow'), 'smug').at(55, -38)),
  }),
};

function faces(face: Face) {
  const { left, right, top, bottom } = couple('love').ink().box;
  return couple(face)
    .ink()
    .crop(260, 90, (left + right) / 2, (top + bottom) / 2 + 90)
    .endsAt();
}

function fallenStar(face: Face) {
  return withFace(draw('⭐', 120), face, { width: 64 }).ink();
}

/** A pot on its table, with whatever sits in the broth. */
function hotpot(...guests: readonly Art[]) {
  return group(
    table(230, 80, 'wood').at(0, -62),
    oval(190, 50, 'bark').at(0, 30).ink(),
    oval(166, 36, 'red').at(0, 30).plain(),
    ...guests,
    fill('M-95 -30Q0 4 95 -30Q92 24 60 26H-60Q-92 24 -95 -30Z', 'gold').ink(),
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
