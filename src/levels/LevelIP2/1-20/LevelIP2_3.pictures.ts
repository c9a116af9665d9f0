import { balloon, bubble, group, type PersonOptions, panel, person, placeCard, rect, states, word } from '#draw';

/** The sheep with a balloon in each hand and one behind its head. */
function flyer(options: PersonOptions) {
  const sheep = person('sheep', 270, { pose: 'lift', ...options });
  return group(
    balloon(240, { colour: 'rose' }).ink().at(-84, 170),
    balloon(240, { colour: 'yellow' }).ink().at(84, 170),
    balloon(240, { colour: 'cyan' }).ink().at(0, 200),
    sheep.ink(),
  );
}

export const pictures = {
  hills: placeCard('hills', { ground: 0.4, colouring: 'morning' }),
  ...states({
    sheep: flyer({ face: 'worry' }),
    sheepPulling: flyer({ face: 'strain' }),
    sheepFlying: flyer({ face: 'happy' }),
  }),
  weighing: group(rect(330, 170, 'sea', 26), rect(360, 30, 'silver', 12).at(0, 88)),
  /** The reading of the scale: 8, a gap for the nought, and the unit. */
  bubble: group(panel(280, 122, 'white', 18), word('8', 96).at(-82, 0), word('斤', 56).at(88, -6)),
  zero: word('0', 96).pad(14, 8),
  /** "So the nought weighed 72 pounds!" */
  heavyNought: bubble('原来这个0有72斤！', 'top'),
  /** "Shorn, I'd only be a pound lighter!" */
  shorn: bubble('剪光毛，也才轻一斤！', 'middle'),
  /** "Without the 8 there's nothing left of me!" */
  nothingLeft: bubble('去掉8，我就没啦！', 'middle'),
};
