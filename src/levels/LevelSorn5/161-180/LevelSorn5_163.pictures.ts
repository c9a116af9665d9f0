import {
  type Art,
  bubble,
  card,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  pair,
  person,
  place,
  poster,
  rect,
  sparkles,
  states,
  word,
} from '#draw';

const bride = (face: Face) => person('bride', 400, { face, look: 'right' });
const velvet = melt(rect(116, 62, 'crimson', 12), rect(116, 12, 'gold', 4).at(0, 22));
/** An open box, and what lies in it. */
const open = (...content: readonly Art[]) =>
  group(
    melt(fill('M-56 0L-48 -66H48L56 0Z', 'red', 8), rect(84, 44, 'white', 8).at(0, 36))
      .at(0, 8)
      .ink(),
    ...content,
    velvet.at(0, -22).ink(),
  );

export const pictures = {
  shop: card(place('shop', 2556, 820, { ground: 0.42, colouring: 'pink' })),
  ...states({
    girl: bride('shy'),
    brideShocked: bride('shock'),
    brideGlad: person('bride', 400, { face: 'love', reach: { left: [-74, -78], right: [74, -78] } }),
  }),
  /** Too shy to come nearer, and at last with his flowers. */
  ...states({
    groom: person('groom', 400, { face: 'shy', look: 'left', pose: 'coverMouth' }),
    groomProposing: person('groom', 400, { face: 'love', look: 'left', pose: 'give', hold: draw('💐', 110) }).flip(),
  }),
  couple: pair('man', 'lady', 280, { pose: 'hug', left: { face: 'shock' }, right: { face: 'shy' } }),
  poster: poster(236, 330, {
    colour: 'pink',
    content: group(draw('💍', 120).at(0, 40), word('两指一揭\n有惊喜', 36, { colour: 'crimson' }).plain().at(0, -78)),
  }),
  /** "One, two, three... And the fourth?" */
  counting: bubble('一、二、三……第四个呢？', 'left'),
  table: group(rect(1180, 150, 'tan', 14).at(0, -40), rect(1200, 30, 'wood', 10).at(0, 42)),
  ...states({
    box1: melt(velvet.at(0, -22), rect(124, 42, 'red', 14).at(0, 26), oval(16, 18, 'gold').at(0, 6)),
    box2: open(),
    box3: open(draw('💍', 84).at(0, 40).ink(), sparkles(80).at(44, 76)),
  }),
};
