import {
  animal,
  bubble,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  mug,
  musicNotes,
  panel,
  person,
  placeCard,
  rect,
  row,
  states,
  steam,
  stroke,
  word,
  zzz,
} from '#draw';

const grandpa = (face: Face, pose: 'coverEars' | 'fold') =>
  group(groundShadow(160).at(0, -188), person('grandpa', 380, { face, pose }));

/** A round park table on one foot. */
const parkTable = group(
  groundShadow(200).at(0, -140),
  rect(80, 135, 'lilac', 10).ink().at(0, -72),
  rect(250, 30, 'smoke', 14).ink(),
);

export const pictures = {
  park: placeCard('park', { ground: 0.45 }, parkTable.at(110, -70)),
  ...states({
    grandpa: grandpa('strain', 'coverEars'),
    grandpaDeafened: grandpa('dizzy', 'coverEars'),
    grandpaDozing: grandpa('smug', 'fold'),
  }),
  ...states({
    bird: animal('sparrow', 175, { face: 'happy', open: true }),
    birdBelting: animal('sparrow', 175, { pose: 'fly', face: 'strain', open: true }),
    birdTuckedIn: group(animal('sparrow', 175, { pose: 'sit', face: 'sleep' }), zzz(64).at(-30, 110)),
  }),
  music: frame(244, 133, musicNotes(112, { count: 4 })),
  thanks: bubble('润润嗓，再来一首！', 'middle'),
  tooBig: bubble('塞不进耳朵呀！', 'middle'),
  motto: group(panel(340, 110, 'paper'), row([word('压', 76, { colour: 'red' }), word('雀无声', 64)], 4)),
  cup: group(
    groundShadow(140).at(0, -56),
    steam(44).at(-12, 72),
    mug(115, { level: 0.8, liquid: 'amber', content: word('茶', 40, { colour: 'white' }) }),
  ),
  /** A cushion in the shape of a stone, with a seam and a label. */
  stone: group(
    fill('M-78 28Q-88 -12 -48 -38Q-5 -62 45 -40Q88 -16 80 28Q70 50 0 50Q-68 50 -78 28Z', 'grey', 4).ink(),
    stroke('M-68 22Q0 44 70 22', 3, 'white', { dash: [7, 8] }).plain(),
    stroke('M-44 -18Q-26 -34 -4 -36', 7, 'silver').plain(),
    group(rect(62, 28, 'white', 4).ink(), word('棉花', 22))
      .turn(12)
      .at(44, 0),
  ),
};
