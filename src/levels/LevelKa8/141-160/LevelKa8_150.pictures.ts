import { type AnimalOptions, animal, bubble, group, log, placeCard, rect, smoke, states, stroke, water } from '#draw';

const bigPig = (options: AnimalOptions) => animal('pig', 225, { pose: 'sit', tailless: true, ...options }).flip();
/** A blow-up pig, with a shine and a valve. At scale 1.5 it is as tall as the real one. */
const toyPig = (options: AnimalOptions) => {
  const pig = animal('pig', 150, { pose: 'sit', tailless: true, colour: 'cyan', ...options });
  return group(
    group(rect(14, 26, 'white', 3), rect(26, 10, 'red', 4).at(0, 14))
      .ink()
      .at(...pig.spot('head'))
      .at(0, 60),
    pig.ink(),
    stroke('M-34 -16Q-28 -32 -14 -36', 6, 'white')
      .plain()
      .at(...pig.spot('head')),
  );
};

export const pictures = {
  bg: placeCard('sea', 0.5),
  boat: group(
    log(440).scale(1, 0.4).at(8, 14),
    log(460).scale(1, 0.45).at(0, -14),
    ...[-150, 150].map((x) => rect(16, 76, 'sand', 6).ink().at(x, -8)),
  ),
  waves: water(500, 130).fade(0.75),
  ...states({
    pig_1: bigPig({ face: 'scared' }),
    pigWailing: bigPig({ face: 'cry' }),
    pigInLove: bigPig({ face: 'love' }),
  }),
  ...states({
    pig_2: toyPig({ face: 'sad' }),
    toyPigFull: toyPig({ face: 'happy' }),
    toyPigSqueezed: toyPig({ face: 'strain' }),
  }),
  /** The air that escapes from the valve. */
  puff: smoke(64),
  /** "Pressing alone won't make me fat!" */
  notFatter: bubble('光这样，\n我可胖不起来！', 'middle'),
  refusal: bubble('我不敢动！', 'left'),
  /** "Not so tight, I'm losing air!" */
  leak: bubble('轻点抱，漏气啦！', 'right'),
  praise: bubble('这才般配！', 'left'),
};
